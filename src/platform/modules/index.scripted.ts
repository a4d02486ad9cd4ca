import type { DynamicModulesPort, VendorModules } from './types';

/** Tests put in `bundled` what a build with that vendor's module would offer. */
const bundled: Partial<VendorModules> = {};

export const dynamicModules = {
  bundled,
  init: async () => {},
  firebase: () => bundled.firebase,
  facebook: () => bundled.facebook,
  google: () => bundled.google,
  kochava: () => bundled.kochava,
  mixpanel: () => bundled.mixpanel,
  unity: () => bundled.unity,
} satisfies DynamicModulesPort & Record<string, unknown>;

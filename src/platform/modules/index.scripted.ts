import type { DynamicModulesPort, VendorModules } from './types';

/** Tests add the vendor modules that their build should include. */
const bundled: Partial<VendorModules> = {};

export const DynamicModules = {
  bundled,
  init: async () => {},
  firebase: () => bundled.firebase,
  facebook: () => bundled.facebook,
  google: () => bundled.google,
  kochava: () => bundled.kochava,
  mixpanel: () => bundled.mixpanel,
  unity: () => bundled.unity,
} satisfies DynamicModulesPort & Record<string, unknown>;

import type { DynamicModulesPort, VendorModules } from './types';

/** Tests put in `carried` what a build with that vendor's module would offer. */
const carried: Partial<VendorModules> = {};

export const dynamicModules = {
  carried,
  init: async () => {},
  firebase: () => carried.firebase,
  facebook: () => carried.facebook,
  google: () => carried.google,
  kochava: () => carried.kochava,
  mixpanel: () => carried.mixpanel,
  unity: () => carried.unity,
} satisfies DynamicModulesPort & Record<string, unknown>;

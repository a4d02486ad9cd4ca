import { createGetters, type DynamicModulesPort, type VendorModules } from './types';

/** Tests add the vendor modules that their build should include. */
const bundled: VendorModules = {};

export const DynamicModules = {
  bundled,
  init: async () => {},
  ...createGetters(bundled),
} satisfies DynamicModulesPort & Record<string, unknown>;

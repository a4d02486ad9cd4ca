import type { VendorModules } from './types';

/**
 * The vendors' modules that this build carries, each by what loads it:
 *
 *   google: lazyModule(async () => (await import('./google')).google).load,
 */
export const bundled: { [Name in keyof VendorModules]?: () => Promise<VendorModules[Name]> } = {};

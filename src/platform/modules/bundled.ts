import type { VendorModules } from './types';

/**
 * A loader for each vendor module in this build:
 *
 *   google: lazyModule(() => import('./google').then(module => module.google)).load,
 */
export const bundled: { [Name in keyof VendorModules]?: () => Promise<VendorModules[Name]> } = {};

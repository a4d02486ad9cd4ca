import { lazyModule } from '@/utils/lazyModule';

/**
 * Loads a file that imports a vendor's SDK. Such a file is named `<name>.<vendor>.ts`, after a
 * vendor in `scripts/native/vendors.js`. In a build without that vendor the bundler replaces it
 * with an empty module, so after `load()` each of its exports may be undefined.
 */
export const vendorModule = <Module>(importModule: () => Promise<Module>) =>
  lazyModule<Partial<Module>>(importModule);

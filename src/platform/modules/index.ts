import { carried } from './carried';
import type { DynamicModulesPort, VendorModules } from './types';

const loaded: Partial<VendorModules> = {};

export const dynamicModules: DynamicModulesPort = {
  async init() {
    const [firebase, facebook, google, unity] = await Promise.all([
      carried.firebase?.(),
      carried.facebook?.(),
      carried.google?.(),
      carried.unity?.(),
    ]);
    Object.assign(loaded, { firebase, facebook, google, unity });
  },
  firebase: () => loaded.firebase,
  facebook: () => loaded.facebook,
  google: () => loaded.google,
  unity: () => loaded.unity,
};

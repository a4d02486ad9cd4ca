import { bundled } from './bundled';
import type { DynamicModulesPort, VendorModules } from './types';

const loaded: Partial<VendorModules> = {};

export const dynamicModules: DynamicModulesPort = {
  async init() {
    const [firebase, facebook, google, kochava, mixpanel, unity] = await Promise.all([
      bundled.firebase?.(),
      bundled.facebook?.(),
      bundled.google?.(),
      bundled.kochava?.(),
      bundled.mixpanel?.(),
      bundled.unity?.(),
    ]);
    Object.assign(loaded, { firebase, facebook, google, kochava, mixpanel, unity });
  },
  firebase: () => loaded.firebase,
  facebook: () => loaded.facebook,
  google: () => loaded.google,
  kochava: () => loaded.kochava,
  mixpanel: () => loaded.mixpanel,
  unity: () => loaded.unity,
};

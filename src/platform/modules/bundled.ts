import { vendorModule } from '@/platform/vendorModule';
import type { VendorModules } from './types';

const firebase = vendorModule(() => import('./analytics.firebase'));
const facebook = vendorModule(() => import('./sdk.facebook'));
const google = vendorModule(() => import('./signIn.google'));
const kochava = vendorModule(() => import('./tracker.kochava'));
const mixpanel = vendorModule(() => import('./client.mixpanel'));

type Loaders = { [Name in keyof VendorModules]: () => Promise<VendorModules[Name]> };

/** A loader resolves to undefined when its vendor is not in the build. Unity has no library. */
export const bundled: Loaders = {
  firebase: async () => (await firebase.load()).firebase,
  facebook: async () => (await facebook.load()).facebook,
  google: async () => (await google.load()).google,
  kochava: async () => (await kochava.load()).kochava,
  mixpanel: async () => (await mixpanel.load()).mixpanel,
};

import { vendorModule } from '@/platform/vendorModule';
import type { VendorModules } from './types';

/** Each exports one module, or nothing when its vendor is not in the build. Unity has no library. */
export const bundled: { load(): Promise<VendorModules> }[] = [
  vendorModule(() => import('./analytics.firebase')),
  vendorModule(() => import('./sdk.facebook')),
  vendorModule(() => import('./signIn.google')),
  vendorModule(() => import('./tracker.kochava')),
  vendorModule(() => import('./client.mixpanel')),
];

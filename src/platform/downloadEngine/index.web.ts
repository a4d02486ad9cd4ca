import { lazyModule } from '@/utils/lazyModule';
import { createEngine } from './createEngine';

/** Listing the downloads does not need the player library. */
const storage = lazyModule(() => import('./browser/offlineStorage'));

export const downloadEngine = createEngine({
  save: async request => (await storage.load()).save(request),
  getPlayableUrl: async offlineUri => offlineUri,
  remove: async key => (await storage.load()).remove(key),
});

import { lazyModule } from '@/utils/lazyModule';

/** Each area of screens is one lazy chunk. */
export const areas = {
  account: lazyModule(() => import('./account')),
  auth: lazyModule(() => import('./auth')),
  browse: lazyModule(() => import('./browse')),
  collections: lazyModule(() => import('./collections')),
  discover: lazyModule(() => import('./discover')),
  downloads: lazyModule(() => import('./downloads')),
  epg: lazyModule(() => import('./epg')),
  fight: lazyModule(() => import('./fight')),
  football: lazyModule(() => import('./football')),
  golf: lazyModule(() => import('./golf')),
  popUps: lazyModule(() => import('./popUps')),
  shell: lazyModule(() => import('./shell')),
  video: lazyModule(() => import('./video')),
};

/** Loads what the tabs, their top bars and the drawer render. */
export const loadMainLayoutAreas = () =>
  Promise.all([areas.browse.loadInBackground(), areas.shell.loadInBackground()]);

import { lazyModule } from '@/utils/lazyModule';

/** Until this has loaded the app knows of no receiver, so callers may rely on `current`. */
export const castChunk = lazyModule(() => import('./index'));

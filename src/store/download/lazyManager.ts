import { lazyModule } from '@/utils/lazyModule';

/** Only realms and devices that have downloads load the manager and its engine. */
export const downloadManagerChunk = lazyModule(() => import('./DownloadManager'));

import { SupportedFeatures } from '@/services/features';
import { getStore } from '@/store';
import { downloadManagerChunk } from '@/store/download/lazyManager';

/** Runs after every sign-in too, because a log-out empties the store's list of downloads. */
export async function startDownloads() {
  if (!SupportedFeatures.config.enableDownloadToGo && !getStore().getState().lab.D2G) return;
  (await downloadManagerChunk.loadInBackground()).DownloadManager.start();
}

import { areas } from '@/screens/areas';
import { SupportedFeatures } from '@/services/features';
import { getStore } from '@/store';
import { downloadManagerChunk } from '@/store/download/lazyManager';
import { rehydration } from '@/store/persist/persistStore';

/** Runs after every sign-in too, because a log-out empties the store's list of downloads. */
export async function startDownloads() {
  // The lab switch and the Wi-Fi-only preference are stored values.
  await rehydration;
  if (!SupportedFeatures.config.enableDownloadToGo && !getStore().getState().lab.D2G) return;
  // A browser cannot load the screen's chunk once it is offline, when the screen is needed most.
  areas.downloads.prefetchWhenIdle();
  (await downloadManagerChunk.loadInBackground()).DownloadManager.start();
}

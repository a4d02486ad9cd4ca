import { castChunk } from '@/components/cast/chunk';
import { SupportedFeatures } from '@/services/features';
import { getStore } from '@/store';
import { ChromecastActions } from '@/store/chromecast/actions';
import { whenIdle } from '@/utils/lazyModule';

/** Looks for receivers once the app is idle. */
export async function initCast() {
  if (!SupportedFeatures.config.enableChromecast) return;
  // No screen requests this chunk, so a failed load must be retried here.
  whenIdle(castChunk.loadInBackground);
  (await castChunk.loaded).initialiseDeviceManager();
}

export const pauseCast = () => castChunk.current?.removeChromecastEventListeners();

/** Listens again, and reads what has changed in the background. */
export function resumeCast() {
  castChunk.current?.addChromecastEventListeners();
  getStore().dispatch(ChromecastActions.getCastState());
}

import { castChunk } from '@/components/cast/chunk';
import { SupportedFeatures } from '@/services/features';
import { getStore } from '@/store';
import { ChromecastActions } from '@/store/chromecast/actions';

/** Looks for receivers once the app is idle. */
export async function initCast() {
  if (!SupportedFeatures.config.enableChromecast) return;
  castChunk.prefetchWhenIdle();
  (await castChunk.loaded).initialiseDeviceManager();
}

export const pauseCast = () => castChunk.current?.removeChromecastEventListeners();

/** Listens again, and reads what has changed in the background. */
export function resumeCast() {
  castChunk.current?.addChromecastEventListeners();
  getStore().dispatch(ChromecastActions.getCastState());
}

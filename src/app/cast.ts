import { castChunk } from '@/components/cast/chunk';
import { appState } from '@/platform/appState';
import { SupportedFeatures } from '@/services/features';
import { getStore } from '@/store';
import { ChromecastActions } from '@/store/chromecast/actions';

/** Looks for receivers once the app is idle, and listens to them while it is in the foreground. */
export async function initCast() {
  if (!SupportedFeatures.config.enableChromecast) return;
  castChunk.prefetchWhenIdle();
  const cast = await castChunk.loaded;
  cast.initialiseDeviceManager();
  appState.onChange(state => {
    if (state !== 'active') return cast.removeChromecastEventListeners();
    cast.addChromecastEventListeners();
    getStore().dispatch(ChromecastActions.getCastState());
  });
}

/*
 * Carries the events of the native cast module into the store: handlers parse or narrow what
 * arrives and dispatch it as listener actions. At startup the current states are also asked for,
 * and take the same path as reported ones.
 */
import { GoogleCastManager } from '@/services/cast/GoogleCastManager';
import { getStore } from '@/store';
import { ChromecastListenerActions as Listener } from '@/store/chromecast/actions';
import {
  isCastState,
  isMediaState,
  ListenerEventNames,
  parseQueuedItem,
} from '@/store/chromecast/device';
import { tryCast } from '@/store/chromecast/watchers';

function handleQueuedItems([json]: string[]) {
  const item = parseQueuedItem(json);
  if (item) getStore().dispatch(Listener.onQueuedItemsUpdated(item));
}

/**
 * Cast and media states share one event, so the value itself selects the action, and a value that
 * fits neither guard is dropped. The default covers a call that yields no state.
 */
function handleDeviceState(value = '') {
  if (isCastState(value)) getStore().dispatch(Listener.onDeviceCastStateChange(value));
  else if (isMediaState(value)) getStore().dispatch(Listener.onDeviceMediaStateChange(value));
}

export function addChromecastEventListeners() {
  // The app can start in the background, and then adds the listeners again when it first shows.
  removeChromecastEventListeners();
  const { emitter } = GoogleCastManager;
  const { dispatch } = getStore();
  emitter.addListener(ListenerEventNames.VLK_SESSION_MANAGER_QUEUED_ITEMS, handleQueuedItems);
  emitter.addListener(ListenerEventNames.VLK_DEVICES_STATE, handleDeviceState);
  emitter.addListener(ListenerEventNames.VLK_SESSION_MANAGER_ACTIVE_TRACKS, ids =>
    dispatch(Listener.updateSelectedTracks(ids)),
  );
  emitter.addListener(ListenerEventNames.VLK_SESSION_MANAGER_UPDATED_TRACKS, tracks =>
    dispatch(Listener.updateTracks(tracks)),
  );
}

export function removeChromecastEventListeners() {
  // Clears by event name, so listeners that other code added for these names go too.
  for (const name of Object.values(ListenerEventNames)) {
    GoogleCastManager.emitter.removeAllListeners(name);
  }
}

/** Starts listening, and rejoins a cast session that has outlived the app. */
export function initialiseDeviceManager() {
  tryCast(GoogleCastManager.getCastState).then(handleDeviceState);
  tryCast(GoogleCastManager.getMediaState).then(handleDeviceState);
  addChromecastEventListeners();
  // The items arrive as an event, so the listeners must be in place before this request.
  tryCast(GoogleCastManager.requestQueuedItems);
}

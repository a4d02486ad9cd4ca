import { type ActionOf, createAction } from '@/store/createAction';
import type { ChromecastCastStates } from './types';

/** User actions on the cast controls. */
export const ChromecastControllerActionTypes = {
  DISCONNECT: '[Chromecast Controller] DISCONNECT',
} as const;

export const ChromecastControllerActions = {
  disconnect: () => createAction(ChromecastControllerActionTypes.DISCONNECT),
};
export type ChromecastControllerAction = ActionOf<typeof ChromecastControllerActions>;

/** Events from the cast SDK. */
export const ChromecastListenerActionTypes = {
  ON_DEVICE_CAST_STATE_CHANGE: '[Chromecast Listener] ON_DEVICE_CAST_STATE_CHANGE',
} as const;

export const ChromecastListenerActions = {
  onDeviceCastStateChange: (state: ChromecastCastStates) =>
    createAction(ChromecastListenerActionTypes.ON_DEVICE_CAST_STATE_CHANGE, state),
};
export type ChromecastListenerAction = ActionOf<typeof ChromecastListenerActions>;

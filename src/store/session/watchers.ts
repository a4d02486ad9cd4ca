/*
 * Ends casting when the user logs out. The cast state comes from the `getCastState` hook, which
 * reports no available devices unless it is filled with another function.
 */
import { call, put } from 'typed-redux-saga';
import { SupportedFeatures } from '../../services/features';
import { hook } from '../../services/hook';
import { ChromecastControllerActions, ChromecastListenerActions } from '../chromecast/actions';
import { ChromecastCastStates } from '../chromecast/types';
import { onLatest } from '../effects';
import { SessionActionTypes } from './actions';

/** How the device is connected to a cast receiver. */
export const getCastState = hook(
  async (): Promise<ChromecastCastStates> => ChromecastCastStates.NO_DEVICES_AVAILABLE,
);

export function* sessionSagas() {
  yield onLatest(SessionActionTypes.LOG_OUT, endCastSession);
}

function* endCastSession() {
  if (!SupportedFeatures.config.enableChromecast) return;
  const state = yield* call(getCastState);
  // Only a live connection has to be ended. Any other state is passed on as a state change.
  yield* put(
    state === ChromecastCastStates.CONNECTED
      ? ChromecastControllerActions.disconnect()
      : ChromecastListenerActions.onDeviceCastStateChange(state),
  );
}

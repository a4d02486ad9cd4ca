/*
 * Runs the session watchers without a store and checks which actions a log-out makes them
 * dispatch, given the casting switch and the cast state.
 */
import { runSaga, stdChannel } from 'redux-saga';
import { SupportedFeatures } from '../../services/features';
import { settled } from '../../testing/requests';
import { SessionActions } from './actions';
import { getCastState, sessionSagas } from './watchers';

test.each([
  [true, 'CONNECTED', [{ type: '[Chromecast Controller] DISCONNECT' }]],
  [
    true,
    'NOT_CONNECTED',
    [{ type: '[Chromecast Listener] ON_DEVICE_CAST_STATE_CHANGE', payload: 'NOT_CONNECTED' }],
  ],
  [false, 'CONNECTED', []],
] as const)('log-out with casting switched on: %s, state %s', async (isOn, state, expected) => {
  SupportedFeatures.config.enableChromecast = isOn;
  getCastState.fill(async () => state);
  // Actions enter through the channel and leave through `dispatched`.
  const channel = stdChannel();
  const dispatched: unknown[] = [];
  runSaga({ channel, dispatch: action => dispatched.push(action) }, sessionSagas);
  channel.put(SessionActions.logout());
  // The cast state arrives through a promise, so nothing has been dispatched before this.
  await settled();
  expect(dispatched).toEqual(expected);
});

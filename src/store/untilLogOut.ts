import { call, race, take } from 'typed-redux-saga';
import { LOG_OUT_TYPES } from './logOut';

/** Cancels a worker at log-out, so that a late response does not reach the next user's state. */
export const untilLogOut = <Action>(worker: (action: Action) => Generator) =>
  function* run(action: Action) {
    yield* race([call(() => worker(action)), take(LOG_OUT_TYPES)]);
  };

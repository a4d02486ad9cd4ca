import { call, type ForkEffect, race, take, takeEvery, takeLatest } from 'redux-saga/effects';
import { crashReporter } from '@/platform/crashReporter';
import { LOG_OUT_TYPES } from './logOut';

type Worker<A> = (action: A) => unknown;
type Watch = <A extends { type: string }>(
  type: A['type'] | A['type'][],
  worker: Worker<A>,
) => ForkEffect<never>;

/** An uncaught error in a worker would otherwise cancel every watcher of its domain. */
const withErrorReport = <A>(worker: Worker<A>) =>
  function* run(action: A) {
    try {
      yield call(worker, action);
    } catch (error) {
      crashReporter.captureException(error);
    }
  };

/**
 * Cancels the worker when one of these actions comes first, because its late response would be wrong:
 * the next page of a list that a refresh has replaced, for example.
 */
export const until = <A>(types: string | string[], worker: Worker<A>) =>
  function* run(action: A) {
    yield race([call(worker, action), take(types)]);
  };

/** Cancels a worker at log-out, so that a late response does not reach the next user's state. */
const untilLogOut = <A>(worker: Worker<A>) => until(LOG_OUT_TYPES, worker);

/** For a slice that a log-out keeps, where a cancelled worker would leave its loading flag set. */
export const acrossLogOut: Record<'onEvery' | 'onLatest', Watch> = {
  onEvery: (type, worker) => takeEvery(type, withErrorReport(worker)),
  onLatest: (type, worker) => takeLatest(type, withErrorReport(worker)),
};

/** Runs the worker for every matching action; runs overlap, and a log-out cancels them. */
export const onEvery: Watch = (type, worker) => acrossLogOut.onEvery(type, untilLogOut(worker));

/** Runs the worker for the latest matching action; a new one or a log-out cancels the run. */
export const onLatest: Watch = (type, worker) => acrossLogOut.onLatest(type, untilLogOut(worker));

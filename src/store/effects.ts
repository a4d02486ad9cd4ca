import { call, type ForkEffect, takeEvery, takeLatest } from 'redux-saga/effects';
import { crashReporter } from '@/platform/crashReporter';

type Worker<A> = (action: A) => unknown;

/** An uncaught error in a worker would otherwise cancel every watcher of its domain. */
const withErrorReport = <A>(worker: Worker<A>) =>
  function* run(action: A) {
    try {
      yield call(worker, action);
    } catch (error) {
      crashReporter.captureException(error);
    }
  };

/** Runs the worker for every matching action; runs overlap. */
export const onEvery = <A extends { type: string }>(
  type: A['type'] | A['type'][],
  worker: Worker<A>,
): ForkEffect<never> => takeEvery(type, withErrorReport(worker));

/** Runs the worker for the latest matching action; a new one cancels the run before it. */
export const onLatest = <A extends { type: string }>(
  type: A['type'] | A['type'][],
  worker: Worker<A>,
): ForkEffect<never> => takeLatest(type, withErrorReport(worker));

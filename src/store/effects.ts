import { call, type ForkEffect, takeEvery, takeLatest } from 'redux-saga/effects';
import { crashReporter } from '@/platform/crashReporter';

type Worker<A> = (action: A) => unknown;

/**
 * What a worker throws ends that run only. Left unguarded it would end every watcher of its domain,
 * and the app would go on deaf.
 */
const guarded = <A>(worker: Worker<A>) =>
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
): ForkEffect<never> => takeEvery(type, guarded(worker));

/** Runs the worker for the latest matching action; a new one cancels the run before it. */
export const onLatest = <A extends { type: string }>(
  type: A['type'] | A['type'][],
  worker: Worker<A>,
): ForkEffect<never> => takeLatest(type, guarded(worker));

/*
 * Makes the two sagas that load a page of matches; they differ only in the success action they
 * put.
 */
import { call, put } from 'typed-redux-saga';
import type { FootballPageParams } from '@/api/football';
import type { PagedMatchesActions } from './slice';

export function createWorkers<Page>(
  actions: PagedMatchesActions<Page>,
  api: { get: (params?: FootballPageParams) => Promise<Page> },
) {
  const createWorker = (success: (typeof actions)['fetchSuccess' | 'fetchNextPageSuccess']) =>
    function* fetchPage({ payload }: { type: string; payload?: FootballPageParams }) {
      try {
        yield* put(success(yield* call(api.get, payload)));
      } catch {
        // Since the success is put inside the try, an error thrown while reducing the page also
        // ends up here.
        yield* put(actions.fetchFailure());
      }
    };
  return {
    firstPage: createWorker(actions.fetchSuccess),
    nextPage: createWorker(actions.fetchNextPageSuccess),
  };
}

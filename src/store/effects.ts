import type { Action } from 'redux';
import type { Task } from 'redux-saga';
import {
  call,
  cancel,
  type ForkEffect,
  fork,
  put,
  race,
  take,
  takeEvery,
  takeLatest,
} from 'redux-saga/effects';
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

/** Cancels the worker when one of these actions comes first, so that no late response arrives. */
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

type Route<A extends { type: string }> = [type: A['type'], worker: Worker<A>];

/**
 * Runs the requests for the pages of a list one at a time. A first page, which can be a refresh,
 * cancels a pending page, because that would leave a gap after it. A next page is ignored while
 * another page is pending, because its cursor would be out of date.
 *
 * @param getList Identifies the list where a slice keeps several. Undefined stands for all of them.
 */
export const onPages = <First extends { type: string }, Next extends { type: string }>(
  [firstType, fetchFirst]: Route<First>,
  [nextType, fetchNext]: Route<Next>,
  getList: (action: First | Next) => unknown = () => undefined,
) =>
  fork(function* watchPages() {
    const isFirst = (action: First | Next): action is First => action.type === firstType;
    const run = <A>(worker: Worker<A>, action: A) =>
      fork(withErrorReport(untilLogOut(worker)), action);

    const tasks = new Map<unknown, Task>();
    while (true) {
      const action: First | Next = yield take([firstType, nextType]);
      const list = getList(action);
      const pending = [...tasks].filter(
        ([other, task]) =>
          task.isRunning() && (other === list || other === undefined || list === undefined),
      );
      if (pending.length > 0 && !isFirst(action)) continue;
      for (const [, task] of pending) yield cancel(task);
      const task: Task = yield isFirst(action) ? run(fetchFirst, action) : run(fetchNext, action);
      tasks.set(list, task);
    }
  });

interface PageActions<Request, Page> {
  fetchRequest: (request: Request) => Action;
  fetchNextPageRequest: (request: Request) => Action;
  fetchSuccess: (page: Page) => Action;
  fetchNextPageSuccess: (page: Page) => Action;
  fetchFailure: () => Action;
}

type PageWorker<Request> = Worker<{ type: string; payload: Request }>;

/** Fetches both kinds of pages from one endpoint. */
export const onPageRequests = <Request, Page>(
  types: Record<'FETCH_REQUEST' | 'FETCH_NEXT_PAGE_REQUEST', string>,
  actions: PageActions<Request, Page>,
  getPage: (request: Request) => Promise<Page>,
  wrap = (worker: PageWorker<Request>) => worker,
) => {
  const createWorker = (succeed: (page: Page) => Action) =>
    wrap(function* fetchPage({ payload }) {
      try {
        const page: Page = yield call(getPage, payload);
        yield put(succeed(page));
      } catch {
        yield put(actions.fetchFailure());
      }
    });
  return onPages(
    [types.FETCH_REQUEST, createWorker(actions.fetchSuccess)],
    [types.FETCH_NEXT_PAGE_REQUEST, createWorker(actions.fetchNextPageSuccess)],
  );
};

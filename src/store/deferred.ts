import type { Action, Dispatch, Middleware } from 'redux';

/** What is dispatched in place of an action to dispatch several, or to do something after one. */
export type Deferred<Result = unknown> = (dispatch: Dispatch<Action>) => Result;

interface DispatchDeferred {
  <Result>(deferred: Deferred<Result>): Result;
  (step: Action | Deferred): unknown;
}

/** Runs a deferred dispatcher at once with the store's own dispatch. */
export const runDeferred: Middleware<DispatchDeferred> =
  ({ dispatch }) =>
  next =>
  action =>
    typeof action === 'function' ? action(dispatch) : next(action);

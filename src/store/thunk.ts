/*
 * Lets functions be dispatched: each is called with dispatch and its result returned, while plain
 * actions pass on to the next middleware.
 */
import type { Action, Dispatch, Middleware } from 'redux';

export type Thunk<Result = unknown> = (dispatch: Dispatch<Action>) => Result;

interface ThunkDispatch {
  <Result>(thunk: Thunk<Result>): Result;
  (action: Action | Thunk): unknown;
}

export const thunkMiddleware: Middleware<ThunkDispatch> =
  ({ dispatch }) =>
  next =>
  action =>
    typeof action === 'function' ? action(dispatch) : next(action);

/*
 * Answers each menu request with the result of one of two endpoints, or with a failure action.
 */
import { call, put } from 'typed-redux-saga';
import { MenuApi } from '@/api/menu';
import { onEvery } from '@/store/effects';
import { MenuActions, MenuActionTypes } from './actions';

export function* menuSagas() {
  yield onEvery(MenuActionTypes.FETCH_REQUEST, handleFetchMenusRequest);
}

function* handleFetchMenusRequest({
  payload: { deviceType, legacy },
}: ReturnType<typeof MenuActions.fetchRequest>) {
  try {
    // Only the chosen branch makes its call, and the success action matches the response format of
    // that endpoint.
    yield* put(
      legacy
        ? MenuActions.legacyFetchSuccess(yield* call(MenuApi.getLegacy))
        : MenuActions.fetchSuccess(yield* call(MenuApi.get, deviceType)),
    );
  } catch {
    yield* put(MenuActions.fetchFailure());
  }
}

/*
 * Loads fighter profiles for each fetch action that onLatest passes on, and reports the outcome as
 * a success or failure action.
 */
import { call, put } from 'typed-redux-saga';
import { FighterProfileApi } from '@/api/athlete';
import { onLatest } from '@/store/effects';
import { FighterProfileActions, FighterProfileActionTypes } from './slice';

export function* fighterProfileSagas() {
  yield onLatest(FighterProfileActionTypes.FETCH_REQUEST, handleFighterProfileFetchRequest);
}

function* handleFighterProfileFetchRequest({
  payload: { fighterId1, fighterId2, withExternalIds },
}: ReturnType<typeof FighterProfileActions.fetch>) {
  // The catch turns an error into fetchFailure. Without it, the error would leave the handler and
  // isFetching would stay true.
  try {
    const profiles = yield* call(
      FighterProfileApi.getProfiles,
      fighterId1,
      fighterId2,
      withExternalIds,
    );
    yield* put(FighterProfileActions.fetchSuccess(profiles));
  } catch {
    yield* put(FighterProfileActions.fetchFailure());
  }
}

import { call, put } from 'typed-redux-saga';
import { BasketballMatchUpApi } from '@/api/basketball';
import {
  BasketballGameInformationActions,
  BasketballGameInformationActionTypes,
} from '@/store/basketballGameInfo/slice';
import { onEvery } from '@/store/effects';
import { withLiveUpdates } from '@/store/withLiveUpdates';
import { BasketballMatchUpActions, BasketballMatchUpActionTypes } from './slice';

export function* basketballMatchUpSagas() {
  const { FETCH_BY_ID_REQUEST, REFRESH_BY_ID_REQUEST, UPDATE_LIVE_STAT } =
    BasketballMatchUpActionTypes;
  yield onEvery(
    [FETCH_BY_ID_REQUEST, REFRESH_BY_ID_REQUEST],
    withLiveUpdates(
      [UPDATE_LIVE_STAT, BasketballGameInformationActionTypes.UPDATE_LIVE_STAT],
      handleFetchBasketballMatchUpById,
    ),
  );
}

function* handleFetchBasketballMatchUpById({
  payload,
}: ReturnType<(typeof BasketballMatchUpActions)['fetchById' | 'refreshById']>) {
  const { id } = payload;
  try {
    const { matchScore, gameInfo } = yield* call(BasketballMatchUpApi.getById, payload);
    yield* put(BasketballMatchUpActions.fetchByIdSuccess({ id, data: matchScore }));
    yield* put(BasketballGameInformationActions.fetchGameInfoSuccess({ id, data: gameInfo }));
  } catch {
    yield* put(BasketballMatchUpActions.fetchByIdFailure({ id }));
  }
}

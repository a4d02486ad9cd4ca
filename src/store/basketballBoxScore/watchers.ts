import { call, put } from 'typed-redux-saga';
import { BasketballBoxScoreApi } from '@/api/basketball';
import {
  BasketballGameInformationActions,
  BasketballGameInformationActionTypes,
} from '@/store/basketballGameInfo/slice';
import { onEvery } from '@/store/effects';
import { withLiveUpdates } from '@/store/withLiveUpdates';
import { BasketballBoxScoreActions, BasketballBoxScoreActionTypes } from './slice';

export function* basketballBoxScoreSagas() {
  const { FETCH_BY_ID_REQUEST, REFRESH_BY_ID_REQUEST, UPDATE_LIVE_STAT } =
    BasketballBoxScoreActionTypes;
  const updates = [UPDATE_LIVE_STAT, BasketballGameInformationActionTypes.UPDATE_LIVE_STAT];
  yield onEvery(FETCH_BY_ID_REQUEST, withLiveUpdates(updates, handleFetchBasketballBoxScoreById));
  yield onEvery(REFRESH_BY_ID_REQUEST, withLiveUpdates(updates, fetchBoxScore));
}

function* handleFetchBasketballBoxScoreById(
  action: ReturnType<typeof BasketballBoxScoreActions.fetchById>,
) {
  yield* put(BasketballGameInformationActions.fetchGameInfoRequest());
  yield* fetchBoxScore(action);
}

function* fetchBoxScore({
  payload,
}: ReturnType<(typeof BasketballBoxScoreActions)['fetchById' | 'refreshById']>) {
  const { id } = payload;
  try {
    const { boxScore, gameInfo } = yield* call(BasketballBoxScoreApi.getById, payload);
    yield* put(BasketballBoxScoreActions.fetchByIdSuccess({ id, data: boxScore }));
    yield* put(BasketballGameInformationActions.fetchGameInfoSuccess({ id, data: gameInfo }));
  } catch {
    yield* put(BasketballBoxScoreActions.fetchByIdFailure({ id }));
  }
}

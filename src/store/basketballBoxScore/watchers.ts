import { call, put } from 'typed-redux-saga';
import { BasketballBoxScoreApi } from '@/api/basketball';
import { BasketballGameInformationActions } from '@/store/basketballGameInfo/slice';
import { onEvery } from '@/store/effects';
import { BasketballBoxScoreActions, BasketballBoxScoreActionTypes } from './slice';

export function* basketballBoxScoreSagas() {
  yield onEvery(
    BasketballBoxScoreActionTypes.FETCH_BY_ID_REQUEST,
    handleFetchBasketballBoxScoreById,
  );
  yield onEvery(BasketballBoxScoreActionTypes.REFRESH_BY_ID_REQUEST, fetchBoxScore);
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

import { call, put } from 'typed-redux-saga';
import { BasketballBoxScoreApi } from '@/api/basketball';
import { BasketballGameInformationActions } from '@/store/basketballGameInfo/actions';
import { onEvery } from '@/store/effects';
import { BasketballBoxScoreActions, BasketballBoxScoreActionTypes } from './actions';

export function* basketballBoxScoreSagas() {
  yield onEvery(
    BasketballBoxScoreActionTypes.FETCH_BY_ID_REQUEST,
    handleFetchBasketballBoxScoreById,
  );
}

function* handleFetchBasketballBoxScoreById({
  payload,
}: ReturnType<typeof BasketballBoxScoreActions.fetchById>) {
  const { id } = payload;
  yield* put(BasketballGameInformationActions.fetchGameInfoRequest());
  try {
    const { boxScore, gameInfo } = yield* call(BasketballBoxScoreApi.getById, payload);
    yield* put(BasketballBoxScoreActions.fetchByIdSuccess({ id, data: boxScore }));
    yield* put(BasketballGameInformationActions.fetchGameInfoSuccess({ id, data: gameInfo }));
  } catch {
    yield* put(BasketballBoxScoreActions.fetchByIdFailure({ id }));
  }
}

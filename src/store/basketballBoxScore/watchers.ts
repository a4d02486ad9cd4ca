import { put } from 'typed-redux-saga';
import { BasketballBoxScoreApi } from '@/api/basketball';
import { onGameRequests } from '@/store/basketballGameInfo/onGameRequests';
import { BasketballGameInformationActions } from '@/store/basketballGameInfo/slice';
import { onEvery } from '@/store/effects';
import { BasketballBoxScoreActions, BasketballBoxScoreActionTypes } from './slice';

export function* basketballBoxScoreSagas() {
  yield onEvery(BasketballBoxScoreActionTypes.FETCH_BY_ID_REQUEST, function* resetHeader() {
    yield* put(BasketballGameInformationActions.fetchGameInfoRequest());
  });
  yield onGameRequests(
    BasketballBoxScoreActionTypes,
    BasketballBoxScoreActions,
    BasketballBoxScoreApi.getById,
    ({ boxScore }) => boxScore,
  );
}

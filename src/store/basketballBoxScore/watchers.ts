/*
 * Connects box-score requests to the shared fetching saga, which stores the `boxScore` part of the
 * response body as the game.
 */
import { BasketballBoxScoreApi } from '@/api/basketball';
import { onGameRequests } from '@/store/basketballGameInfo/onGameRequests';
import { BasketballBoxScoreActions, BasketballBoxScoreActionTypes } from './slice';

export function* basketballBoxScoreSagas() {
  yield onGameRequests(
    BasketballBoxScoreActionTypes,
    BasketballBoxScoreActions,
    BasketballBoxScoreApi.getById,
    ({ boxScore }) => boxScore,
  );
}

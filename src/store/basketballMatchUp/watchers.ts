/*
 * Connects the match-up requests to the API through onGameRequests, which also gets a function
 * that picks matchScore out of an object.
 */
import { BasketballMatchUpApi } from '@/api/basketball';
import { onGameRequests } from '@/store/basketballGameInfo/onGameRequests';
import { BasketballMatchUpActions, BasketballMatchUpActionTypes } from './slice';

export function* basketballMatchUpSagas() {
  yield onGameRequests(
    BasketballMatchUpActionTypes,
    BasketballMatchUpActions,
    BasketballMatchUpApi.getById,
    ({ matchScore }) => matchScore,
  );
}

/*
 * Defines the type strings and typed creators of the match-up actions. Requests carry the game
 * parameters, while results and live statistics carry the game id, so that a reducer can file them
 * under the right game. A refresh has no result types of its own in this table.
 */
import type {
  BasketballGameParams,
  BasketballLiveMatchUp,
  BasketballMatchUpData,
} from '@/api/basketball';
import type { ContentId } from '@/api/contentModel';
import { createAction } from '@/store/createAction';

/**
 * The const assertion keeps each string a literal type, so a check of an action's type can also
 * narrow its payload.
 */
export const BasketballMatchUpActionTypes = {
  FETCH_BY_ID_REQUEST: '[BasketballMatchUp] FETCH_BY_ID_REQUEST',
  FETCH_BY_ID_SUCCESS: '[BasketballMatchUp] FETCH_BY_ID_SUCCESS',
  FETCH_BY_ID_FAILURE: '[BasketballMatchUp] FETCH_BY_ID_FAILURE',
  REFRESH_BY_ID_REQUEST: '[BasketballMatchUp] REFRESH_BY_ID_REQUEST',
  UPDATE_LIVE_STAT: '[BasketballMatchUp] UPDATE_LIVE_STAT',
} as const;

export const BasketballMatchUpActions = {
  fetchById: (payload: BasketballGameParams) =>
    createAction(BasketballMatchUpActionTypes.FETCH_BY_ID_REQUEST, payload),
  // The data is partial, so a reader must not count on every field after a success.
  fetchByIdSuccess: (payload: { id: ContentId; data: Partial<BasketballMatchUpData> }) =>
    createAction(BasketballMatchUpActionTypes.FETCH_BY_ID_SUCCESS, payload),
  fetchByIdFailure: (payload: { id: ContentId }) =>
    createAction(BasketballMatchUpActionTypes.FETCH_BY_ID_FAILURE, payload),
  /** Keeps the match-up on screen until the response arrives. */
  refreshById: (payload: BasketballGameParams) =>
    createAction(BasketballMatchUpActionTypes.REFRESH_BY_ID_REQUEST, payload),
  updateLiveStat: (payload: { id: ContentId; data: BasketballLiveMatchUp }) =>
    createAction(BasketballMatchUpActionTypes.UPDATE_LIVE_STAT, payload),
};

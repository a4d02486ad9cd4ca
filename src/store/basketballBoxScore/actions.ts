/*
 * Declares the messages by which a box score is requested, delivered, refreshed or changed by a
 * live message. The creators pair a type with its payload, and the success, failure and live
 * payloads carry the game's id, so a reducer can tell which entry they concern.
 */
import type {
  BasketballBoxScoreData,
  BasketballGameParams,
  BasketballLiveBoxScore,
} from '@/api/basketball';
import type { ContentId } from '@/api/contentModel';
import { createAction } from '@/store/createAction';

/**
 * `as const` keeps the strings as literal types, which lets a `switch` on `type` narrow the
 * payload.
 */
export const BasketballBoxScoreActionTypes = {
  FETCH_BY_ID_REQUEST: '[BasketballBoxScore] FETCH_BY_ID_REQUEST',
  FETCH_BY_ID_SUCCESS: '[BasketballBoxScore] FETCH_BY_ID_SUCCESS',
  FETCH_BY_ID_FAILURE: '[BasketballBoxScore] FETCH_BY_ID_FAILURE',
  REFRESH_BY_ID_REQUEST: '[BasketballBoxScore] REFRESH_BY_ID_REQUEST',
  UPDATE_LIVE_STAT: '[BasketballBoxScore] UPDATE_LIVE_STAT',
} as const;

export const BasketballBoxScoreActions = {
  fetchById: (payload: BasketballGameParams) =>
    createAction(BasketballBoxScoreActionTypes.FETCH_BY_ID_REQUEST, payload),
  // `Partial` because a response may lack one of the teams.
  fetchByIdSuccess: (payload: { id: ContentId; data: Partial<BasketballBoxScoreData> }) =>
    createAction(BasketballBoxScoreActionTypes.FETCH_BY_ID_SUCCESS, payload),
  fetchByIdFailure: (payload: { id: ContentId }) =>
    createAction(BasketballBoxScoreActionTypes.FETCH_BY_ID_FAILURE, payload),
  /** Keeps the box score on screen until the response arrives. */
  refreshById: (payload: BasketballGameParams) =>
    createAction(BasketballBoxScoreActionTypes.REFRESH_BY_ID_REQUEST, payload),
  updateLiveStat: (payload: { id: ContentId; data: BasketballLiveBoxScore }) =>
    createAction(BasketballBoxScoreActionTypes.UPDATE_LIVE_STAT, payload),
};

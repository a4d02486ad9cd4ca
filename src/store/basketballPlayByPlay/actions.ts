/*
 * Defines the actions for a game's plays, which load in pages and grow by live plays. First and
 * further pages have separate request, success and failure actions, because the reducer starts the
 * list anew for one and appends for the other. The action union is derived from the creators, so a
 * new creator joins it by itself.
 */
import type {
  BasketballLivePlay,
  BasketballPlayByPlayAction,
  BasketballPlayByPlayParams,
} from '@/api/basketball';
import type { ContentId, PagingInfo } from '@/api/contentModel';
import { type ActionOf, createAction } from '@/store/createAction';

/**
 * What both kinds of success have in common.
 */
interface Page {
  id: ContentId;
  data: BasketballPlayByPlayAction[];
  paging: PagingInfo;
}

export const BasketballPlayByPlayActionTypes = {
  FETCH_BY_ID_REQUEST: '[BasketballPlayByPlay] FETCH_BY_ID_REQUEST',
  FETCH_BY_ID_SUCCESS: '[BasketballPlayByPlay] FETCH_BY_ID_SUCCESS',
  FETCH_BY_ID_FAILURE: '[BasketballPlayByPlay] FETCH_BY_ID_FAILURE',
  FETCH_NEXT_BY_ID_REQUEST: '[BasketballPlayByPlay] FETCH_NEXT_BY_ID_REQUEST',
  FETCH_NEXT_BY_ID_SUCCESS: '[BasketballPlayByPlay] FETCH_NEXT_BY_ID_SUCCESS',
  FETCH_NEXT_BY_ID_FAILURE: '[BasketballPlayByPlay] FETCH_NEXT_BY_ID_FAILURE',
  UPDATE_LIVE_STAT: '[BasketballPlayByPlay] UPDATE_LIVE_STAT',
} as const;

export const BasketballPlayByPlayActions = {
  fetchById: (payload: BasketballPlayByPlayParams) =>
    createAction(BasketballPlayByPlayActionTypes.FETCH_BY_ID_REQUEST, payload),
  // The reducer stores the period with the id, and keeps plays of further pages only if both equal
  // those of the previous first page.
  fetchByIdSuccess: (payload: Page & Pick<BasketballPlayByPlayParams, 'period'>) =>
    createAction(BasketballPlayByPlayActionTypes.FETCH_BY_ID_SUCCESS, payload),
  // The reducer copies isNotFound as it is, so a later failure without it clears the mark.
  fetchByIdFailure: (payload: { id: ContentId; isNotFound?: boolean }) =>
    createAction(BasketballPlayByPlayActionTypes.FETCH_BY_ID_FAILURE, payload),
  fetchNextById: (payload: Pick<BasketballPlayByPlayParams, 'id' | 'provider' | 'lastSeen'>) =>
    createAction(BasketballPlayByPlayActionTypes.FETCH_NEXT_BY_ID_REQUEST, payload),
  // The reducer puts these plays behind the stored ones as they are, so the page must be the one
  // that follows them.
  fetchNextByIdSuccess: (payload: Page) =>
    createAction(BasketballPlayByPlayActionTypes.FETCH_NEXT_BY_ID_SUCCESS, payload),
  fetchNextByIdFailure: (payload: { id: ContentId }) =>
    createAction(BasketballPlayByPlayActionTypes.FETCH_NEXT_BY_ID_FAILURE, payload),
  // The play is placed by its number and time, so it may also correct a listed one.
  updateLiveStat: (payload: { id: ContentId; data: BasketballLivePlay }) =>
    createAction(BasketballPlayByPlayActionTypes.UPDATE_LIVE_STAT, payload),
};
export type BasketballPlayByPlayReduxAction = ActionOf<typeof BasketballPlayByPlayActions>;

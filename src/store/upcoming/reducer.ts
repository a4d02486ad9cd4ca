/*
 * Holds the item keys of the upcoming events with their paging and request status. A first page
 * replaces the keys, a next page is merged into them, and a failure keeps what was loaded.
 */
import { getContentKey } from '@/api/contentModel';
import { union } from '@/store/lists';
import { pagingInitialState, transformV2PaginationToV4 } from '@/store/paging';
import { type UpcomingAction, UpcomingActionTypes } from './actions';
import type { UpcomingState } from './types';

/**
 * Page 0 comes before the first page, and isFetching is true so that the list reads as loading
 * until its first response.
 */
const initialState: UpcomingState = {
  ids: [],
  isFetching: true,
  error: false,
  paging: { ...pagingInitialState, page: 0 },
};

export function upcomingReducer(state = initialState, action: UpcomingAction): UpcomingState {
  switch (action.type) {
    case UpcomingActionTypes.FETCH_REQUEST:
    case UpcomingActionTypes.FETCH_NEXT_PAGE_REQUEST:
      return { ...state, isFetching: true };
    case UpcomingActionTypes.FETCH_SUCCESS:
    case UpcomingActionTypes.FETCH_NEXT_PAGE_SUCCESS: {
      const keys = action.payload.events.map(getContentKey);
      const isFirst = action.type === UpcomingActionTypes.FETCH_SUCCESS;
      // Pages can overlap: keys 7, 8 followed by 8, 9 are stored as 7, 8, 9.
      return {
        ids: isFirst ? keys : union(state.ids, keys),
        paging: transformV2PaginationToV4(action.payload),
        isFetching: false,
        error: false,
      };
    }
    case UpcomingActionTypes.FETCH_FAILURE:
      return { ...state, isFetching: false, error: true };
    case UpcomingActionTypes.EMPTY_UPCOMING_EVENTS:
      return initialState;
    default:
      return state;
  }
}

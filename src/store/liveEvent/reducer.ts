/*
 * Holds the keys of the listed live events, their total count and the paging status. A first page
 * replaces all of it, a next page extends the list, and realtime actions adjust count and list
 * separately. The count covers events on pages not loaded yet, so it can exceed the number of ids.
 * The sagas decide whether an event should be counted; the reducer applies that unchecked.
 */
import {
  type ContentId,
  getContentKey,
  getLiveKey,
  getLiveKeys,
  type PagingInfo,
} from '@/api/contentModel';
import { union } from '@/store/lists';
import {
  failPage,
  idleList,
  type ListStatus,
  pagingInitialState,
  requestFirstPage,
  requestNextPage,
  transformV2PaginationToV4,
} from '@/store/paging';
import { type LiveEventAction, LiveEventActionTypes } from './actions';

export interface LiveEventState extends ListStatus {
  /** Item keys. */
  ids: string[];
  totalResults: number;
  /** Whether an event is counted, for those that have started or ended since the last first page. */
  isCounted: Record<ContentId, boolean>;
  paging: PagingInfo;
}

const initialState: LiveEventState = {
  ...idleList,
  isFetching: true,
  ids: [],
  totalResults: 0,
  isCounted: {},
  paging: pagingInitialState,
};

/**
 * An event may be stored under more than one key, so each key for the id is tried.
 */
export const isListed = ({ ids }: LiveEventState, eventId: ContentId) =>
  getLiveKeys(eventId).some(key => ids.includes(key));

/**
 * Records the decision along with the total, so a repeated message can be recognised: when 7 ends,
 * a total of 1 becomes 0 and isCounted[7] becomes false.
 */
const count = (state: LiveEventState, eventId: ContentId, isLive: boolean): LiveEventState => ({
  ...state,
  totalResults: state.totalResults + (isLive ? 1 : -1),
  isCounted: { ...state.isCounted, [eventId]: isLive },
});

export function liveEventReducer(state = initialState, action: LiveEventAction): LiveEventState {
  switch (action.type) {
    case LiveEventActionTypes.FETCH_REQUEST:
      return requestFirstPage(state);
    case LiveEventActionTypes.FETCH_NEXT_PAGE_REQUEST:
      return requestNextPage(state);
    case LiveEventActionTypes.FETCH_SUCCESS:
      // The new total already reflects earlier starts and ends, so the records of them are
      // dropped.
      return {
        ...idleList,
        ids: action.payload.events.map(getContentKey),
        totalResults: action.payload.totalResults,
        isCounted: {},
        paging: transformV2PaginationToV4(action.payload),
      };
    // The count stays, because messages have kept it right since the first page.
    case LiveEventActionTypes.FETCH_NEXT_PAGE_SUCCESS:
      return {
        ...state,
        ...idleList,
        ids: union(state.ids, action.payload.events.map(getContentKey)),
        paging: transformV2PaginationToV4(action.payload),
      };
    case LiveEventActionTypes.FETCH_FAILURE:
      return failPage(state);

    case LiveEventActionTypes.INCREMENT_COUNT:
      return count(state, action.payload, true);
    case LiveEventActionTypes.DECREMENT_COUNT:
      return count(state, action.payload, false);
    case LiveEventActionTypes.ADDED_EVENT:
      return isListed(state, action.payload.id)
        ? state
        : { ...state, ids: [...state.ids, getLiveKey(action.payload.id)] };
    case LiveEventActionTypes.REMOVED_EVENT: {
      // Removes the event under whichever key it was listed.
      const keys = getLiveKeys(action.payload);
      return { ...state, ids: state.ids.filter(key => !keys.includes(key)) };
    }
    default:
      return state;
  }
}

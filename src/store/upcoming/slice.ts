/*
 * Keeps the paged list of upcoming events and presents it as a content bucket. Requests and
 * failures change the status through the paging helpers, successes store item keys and paging, and
 * a selector joins those keys with the content state. The events themselves are not kept here, so
 * they must be in the content state to show up.
 */
import { createSelector } from 'reselect';
import { BucketType, type ContentBucket, getContentKey, type PagingInfo } from '@/api/contentModel';
import { type UpcomingPage, type UpcomingRequest, UpcomingTypes } from '@/api/upcoming';
import { type ActionOf, createAction } from '@/store/createAction';
import { getItemsByKeys } from '@/store/getItemsByKeys';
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
import type { RootState } from '@/store/slices';

/**
 * The status fields come from ListStatus, so that the shared paging helpers can work on this
 * state.
 */
export interface UpcomingState extends ListStatus {
  /** Item keys. */
  ids: string[];
  paging: PagingInfo;
}

/**
 * The const assertion keeps each type a literal, which lets the reducer's switch narrow the
 * payload.
 */
export const UpcomingActionTypes = {
  FETCH_REQUEST: '[Upcoming] FETCH_REQUEST',
  FETCH_SUCCESS: '[Upcoming] FETCH_SUCCESS',
  FETCH_FAILURE: '[Upcoming] FETCH_FAILURE',
  FETCH_NEXT_PAGE_REQUEST: '[Upcoming] FETCH_NEXT_PAGE_REQUEST',
  FETCH_NEXT_PAGE_SUCCESS: '[Upcoming] FETCH_NEXT_PAGE_SUCCESS',
  EMPTY_UPCOMING_EVENTS: '[Upcoming] EMPTY_UPCOMING_EVENTS',
} as const;

export const UpcomingActions = {
  fetchRequest: (request: UpcomingRequest) =>
    createAction(UpcomingActionTypes.FETCH_REQUEST, request),
  fetchSuccess: (page: UpcomingPage) => createAction(UpcomingActionTypes.FETCH_SUCCESS, page),
  fetchFailure: () => createAction(UpcomingActionTypes.FETCH_FAILURE),

  fetchNextPageRequest: (request: UpcomingRequest) =>
    createAction(UpcomingActionTypes.FETCH_NEXT_PAGE_REQUEST, request),
  fetchNextPageSuccess: (page: UpcomingPage) =>
    createAction(UpcomingActionTypes.FETCH_NEXT_PAGE_SUCCESS, page),

  emptyUpcomingEvents: () => createAction(UpcomingActionTypes.EMPTY_UPCOMING_EVENTS),
};
export type UpcomingAction = ActionOf<typeof UpcomingActions>;

/**
 * isFetching has to follow the idleList spread, which would otherwise reset it. Before the first
 * request the list thus reads as loading.
 */
const initialState: UpcomingState = {
  ...idleList,
  isFetching: true,
  ids: [],
  paging: { ...pagingInitialState, page: 0 },
};

export function upcomingReducer(state = initialState, action: UpcomingAction): UpcomingState {
  switch (action.type) {
    case UpcomingActionTypes.FETCH_REQUEST:
      return requestFirstPage(state);
    case UpcomingActionTypes.FETCH_NEXT_PAGE_REQUEST:
      // isFetching is set on top of the helper's result, so the list also counts as loading while
      // a next page is on its way.
      return { ...requestNextPage(state), isFetching: true };
    case UpcomingActionTypes.FETCH_SUCCESS:
    case UpcomingActionTypes.FETCH_NEXT_PAGE_SUCCESS: {
      const keys = action.payload.events.map(getContentKey);
      const isFirst = action.type === UpcomingActionTypes.FETCH_SUCCESS;
      // The old state is not spread: idleList clears the status of an earlier request or failure,
      // and keys and paging are both set anew.
      return {
        ...idleList,
        ids: isFirst ? keys : union(state.ids, keys),
        paging: transformV2PaginationToV4(action.payload),
      };
    }
    case UpcomingActionTypes.FETCH_FAILURE:
      // Keys that were loaded earlier survive the failure.
      return failPage(state);
    case UpcomingActionTypes.EMPTY_UPCOMING_EVENTS:
      return initialState;
    default:
      return state;
  }
}

const getState = (state: RootState) => state.upcoming;

/**
 * The slice is spread into the bucket, so status and paging travel with the items.
 */
const getEventsState = createSelector(
  [getState, (state: RootState) => getItemsByKeys(getState(state).ids, state.content.contents)],
  (slice, contentList) =>
    ({
      ...slice,
      rowTypeData: { title: UpcomingTypes.UPCOMING_EVENTS },
      contentList,
      bucketId: UpcomingTypes.UPCOMING_EVENTS,
      exid: null,
      type: BucketType.LIVE,
    }) satisfies ContentBucket,
);

export const UpcomingSelectors = {
  makeGetState: () => getState,
  makeGetEventsState: () => getEventsState,
};

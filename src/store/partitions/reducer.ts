/*
 * Keeps the loaded partitions and the status of three independent activities: fetching partitions,
 * fetching options and updating the user's choices. Each has a flag and an error, so a failure in
 * one does not disturb the others. A request raises the flag and forgets the last error, and its
 * success or failure lowers the flag again.
 */
import type { PagingInfo } from '@/api/contentModel';
import type { Partition } from '@/api/partitions';
import { type OptionsPage, type PartitionsAction, PartitionsActionTypes } from './actions';

export interface PartitionsState {
  data: Partition[];
  isFetching: boolean;
  fetchingError?: unknown;
  /**
   * One flag and one error serve the options of all partitions, so they do not tell which
   * partition is loading.
   */
  isFetchingOptions: boolean;
  fetchingOptionsError?: unknown;
  isUpdating: boolean;
  updatingError?: unknown;
  /**
   * Pages through the partitions themselves; each partition has its own paging for its options.
   */
  pagingResponse: PagingInfo;
}

/**
 * Other partitions keep their object identity, so selectors that return one of them see no change.
 * A name that matches nothing adds no options.
 */
export const PartitionsTransformers = {
  /** Appends a page of options to its partition. */
  normalizeNextPageData: (
    data: Partition[],
    { partitionName, items, pagingResponse }: OptionsPage,
  ): Partition[] =>
    data.map(partition =>
      partition.name === partitionName
        ? {
            ...partition,
            options: { items: [...partition.options.items, ...items], pagingResponse },
          }
        : partition,
    ),
};

const initialState: PartitionsState = {
  data: [],
  isFetching: false,
  isFetchingOptions: false,
  isUpdating: false,
  pagingResponse: { lastSeen: '', moreDataAvailable: false },
};

export function partitionsReducer(state = initialState, action: PartitionsAction): PartitionsState {
  switch (action.type) {
    case PartitionsActionTypes.FETCH_REQUEST:
    // The first page and further pages share isFetching, so the state alone does not show which of
    // them is loading.
    case PartitionsActionTypes.FETCH_NEXT_PAGE_REQUEST:
      return { ...state, isFetching: true, fetchingError: undefined };
    case PartitionsActionTypes.FETCH_SUCCESS:
    case PartitionsActionTypes.FETCH_NEXT_PAGE_SUCCESS: {
      const { items, pagingResponse } = action.payload;
      const isFirst = action.type === PartitionsActionTypes.FETCH_SUCCESS;
      // A first page replaces the list and a further one is put behind it without a check for
      // repeated names.
      const data = isFirst ? items : [...state.data, ...items];
      return { ...state, data, pagingResponse, isFetching: false, fetchingError: undefined };
    }
    case PartitionsActionTypes.FETCH_FAILURE:
    case PartitionsActionTypes.FETCH_NEXT_PAGE_FAILURE:
      // The data and the paging stay, so the same page can be requested again with the same
      // cursor.
      return { ...state, isFetching: false, fetchingError: action.payload };

    case PartitionsActionTypes.FETCH_OPTIONS_NEXT_PAGE_REQUEST:
      return { ...state, isFetchingOptions: true, fetchingOptionsError: undefined };
    case PartitionsActionTypes.FETCH_OPTIONS_NEXT_PAGE_SUCCESS: {
      const data = PartitionsTransformers.normalizeNextPageData(state.data, action.payload);
      return { ...state, data, isFetchingOptions: false, fetchingOptionsError: undefined };
    }
    case PartitionsActionTypes.FETCH_OPTIONS_NEXT_PAGE_FAILURE:
      return { ...state, isFetchingOptions: false, fetchingOptionsError: action.payload };

    case PartitionsActionTypes.UPDATE_USER_PARTITIONS_REQUEST:
      return { ...state, isUpdating: true, updatingError: undefined };
    case PartitionsActionTypes.UPDATE_USER_PARTITIONS_SUCCESS:
      return { ...state, isUpdating: false, updatingError: undefined };
    case PartitionsActionTypes.UPDATE_USER_PARTITIONS_FAILURE:
      return { ...state, isUpdating: false, updatingError: action.payload };

    case PartitionsActionTypes.CLEAR_ERRORS:
      // The flags are left alone because a request may still be running.
      return {
        ...state,
        fetchingError: undefined,
        fetchingOptionsError: undefined,
        updatingError: undefined,
      };
    case PartitionsActionTypes.CLEAR_STATE:
      // Also resets the flags, the errors and the cursor, not just the data.
      return initialState;
    default:
      return state;
  }
}

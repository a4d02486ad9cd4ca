import { getContentKey, type PagingInfo } from '@/api/contentModel';
import { hasPopularEvents, type PopularEventsPage, type PopularVodsPage } from '@/api/popular';
import { union } from '@/store/lists';
import {
  failPage,
  idleList,
  keepFurtherPages,
  type ListStatus,
  pagingInitialState,
  requestFirstPage,
  requestNextPage,
  transformV2PaginationToV4,
} from '@/store/paging';
import { type PopularAction, PopularActionTypes } from './actions';

export interface PopularList extends ListStatus {
  /** Item keys. */
  ids: string[];
  paging: PagingInfo;
}

export interface PopularState {
  popularEvents: PopularList;
  popularVods: PopularList;
}

const listInitialState: PopularList = {
  ...idleList,
  isFetching: true,
  ids: [],
  paging: { ...pagingInitialState, page: 0 },
};

const initialState: PopularState = {
  popularEvents: listInitialState,
  popularVods: listInitialState,
};

const getKeys = (page: PopularEventsPage | PopularVodsPage) =>
  (hasPopularEvents(page) ? page.events : page.vods).map(getContentKey);

const addPage = (page: PopularEventsPage | PopularVodsPage, ids: string[] = []): PopularList => ({
  ...idleList,
  ids: union(ids, getKeys(page)),
  paging: transformV2PaginationToV4(page),
});

const updateBoth = (
  { popularEvents, popularVods }: PopularState,
  update: (list: PopularList) => PopularList,
): PopularState => ({ popularEvents: update(popularEvents), popularVods: update(popularVods) });

export function popularReducer(state = initialState, action: PopularAction): PopularState {
  switch (action.type) {
    case PopularActionTypes.FETCH_REQUEST:
      return updateBoth(state, requestFirstPage);
    case PopularActionTypes.FETCH_SUCCESS: {
      const vods = addPage(action.payload.popularVods);
      // A refresh keeps the further pages of videos, but not of events, which may be over.
      return {
        popularEvents: addPage(action.payload.popularEvents),
        popularVods: {
          ...vods,
          ids: keepFurtherPages(vods.ids, vods.paging, state.popularVods.ids),
        },
      };
    }
    case PopularActionTypes.FETCH_FAILURE: {
      const bucketId = action.payload;
      return bucketId
        ? { ...state, [bucketId]: failPage(state[bucketId]) }
        : updateBoth(state, failPage);
    }

    case PopularActionTypes.FETCH_NEXT_PAGE_REQUEST: {
      const { bucketId } = action.payload;
      return { ...state, [bucketId]: requestNextPage(state[bucketId]) };
    }
    case PopularActionTypes.FETCH_NEXT_PAGE_SUCCESS: {
      const { bucketId } = action.payload;
      return { ...state, [bucketId]: addPage(action.payload, state[bucketId].ids) };
    }
    default:
      return state;
  }
}

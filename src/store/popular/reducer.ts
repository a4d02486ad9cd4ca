import { getContentKey, type PagingInfo } from '@/api/contentModel';
import { hasPopularEvents, type PopularEventsPage, type PopularVodsPage } from '@/api/popular';
import { pagingInitialState, transformV2PaginationToV4 } from '@/store/paging';
import { type PopularAction, PopularActionTypes } from './actions';

export interface PopularList {
  /** Item keys. */
  ids: string[];
  isFetching: boolean;
  isFetchingNext: boolean;
  error: boolean;
  paging: PagingInfo;
}

export interface PopularState {
  popularEvents: PopularList;
  popularVods: PopularList;
}

const listInitialState: PopularList = {
  ids: [],
  isFetching: true,
  isFetchingNext: false,
  error: false,
  paging: { ...pagingInitialState, page: 0 },
};

const initialState: PopularState = {
  popularEvents: listInitialState,
  popularVods: listInitialState,
};

const getKeys = (page: PopularEventsPage | PopularVodsPage) =>
  (hasPopularEvents(page) ? page.events : page.vods).map(getContentKey);

const firstPage = (list: PopularList, page: PopularEventsPage | PopularVodsPage): PopularList => ({
  ...list,
  ids: getKeys(page),
  paging: transformV2PaginationToV4(page),
  isFetching: false,
  error: false,
});

const nextPage = (list: PopularList, page: PopularEventsPage | PopularVodsPage): PopularList => ({
  ...list,
  ids: [...list.ids, ...getKeys(page)],
  paging: transformV2PaginationToV4(page),
  isFetchingNext: false,
  error: false,
});

const updateBoth = (state: PopularState, flags: Partial<PopularList>): PopularState => ({
  popularEvents: { ...state.popularEvents, ...flags },
  popularVods: { ...state.popularVods, ...flags },
});

export function popularReducer(state = initialState, action: PopularAction): PopularState {
  switch (action.type) {
    case PopularActionTypes.FETCH_REQUEST:
      return updateBoth(state, { isFetching: true });
    case PopularActionTypes.FETCH_SUCCESS:
      return {
        popularEvents: firstPage(state.popularEvents, action.payload.popularEvents),
        popularVods: firstPage(state.popularVods, action.payload.popularVods),
      };
    case PopularActionTypes.FETCH_FAILURE:
      return updateBoth(state, { isFetching: false, isFetchingNext: false, error: true });

    case PopularActionTypes.FETCH_NEXT_PAGE_REQUEST: {
      const { bucketId } = action.payload;
      return { ...state, [bucketId]: { ...state[bucketId], isFetchingNext: true } };
    }
    case PopularActionTypes.FETCH_NEXT_PAGE_SUCCESS: {
      const { bucketId } = action.payload;
      return { ...state, [bucketId]: nextPage(state[bucketId], action.payload) };
    }
    default:
      return state;
  }
}

import type { ContentId } from '@/api/contentModel';

/** The state of the series and of the seasons, each of which is fetched page by page. */
export interface CollectionState<Collection> {
  isFetching: boolean;
  isFetchingNext: boolean;
  error: boolean;
  data: Record<ContentId, Collection>;
  /** In the order they were first stored. */
  ids: number[];
}

type Status = 'FETCH_REQUEST' | 'FETCH_NEXT_REQUEST' | 'FETCH_FAILURE';
type ActionTypes = {
  [Name in Status | 'FETCH_SUCCESS' | 'FETCH_NEXT_SUCCESS']: `${string} ${Name}`;
};
type Action<Collection> =
  | { type: ActionTypes[Status] }
  | { type: ActionTypes['FETCH_SUCCESS']; payload: Collection }
  | { type: ActionTypes['FETCH_NEXT_SUCCESS']; payload: Collection };

const idle = { isFetching: false, isFetchingNext: false, error: false };
const initialState: CollectionState<never> = { ...idle, data: {}, ids: [] };

export const createCollectionReducer =
  <Collection>(
    types: ActionTypes,
    normalize: (
      page: Collection,
      state: CollectionState<Collection>,
      isNextPage: boolean,
    ) => Pick<CollectionState<Collection>, 'ids' | 'data'>,
  ) =>
  (
    state: CollectionState<Collection> = initialState,
    action: Action<Collection>,
  ): CollectionState<Collection> => {
    switch (action.type) {
      case types.FETCH_REQUEST:
        return { ...state, ...idle, isFetching: true };
      case types.FETCH_NEXT_REQUEST:
        return { ...state, ...idle, isFetchingNext: true };
      case types.FETCH_SUCCESS:
        return { ...normalize(action.payload, state, false), ...idle };
      case types.FETCH_NEXT_SUCCESS:
        return { ...normalize(action.payload, state, true), ...idle };
      case types.FETCH_FAILURE:
        return { ...state, ...idle, error: true };
      default:
        return state;
    }
  };

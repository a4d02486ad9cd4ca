import type { ContentId } from '@/api/contentModel';
import {
  failPage,
  idleList,
  type ListStatus,
  type ListStatuses,
  receivePage,
  requestFirstPage,
  requestNextPage,
  updateStatus,
} from '@/store/paging';

/**
 * The state of the series and of the seasons, each of which is fetched page by page. Its own flags are
 * those of the latest request, whichever collection that was for.
 */
export interface CollectionState<Collection> extends ListStatus {
  data: Record<ContentId, Collection>;
  /** In the order they were first stored. */
  ids: number[];
  /** By id. */
  statuses: ListStatuses;
}

type RequestStatus = 'FETCH_REQUEST' | 'FETCH_NEXT_REQUEST' | 'FETCH_FAILURE';
type ActionTypes = {
  [Name in RequestStatus | 'FETCH_SUCCESS' | 'FETCH_NEXT_SUCCESS']: `${string} ${Name}`;
};
type Action<Request, Collection> =
  | { type: ActionTypes[RequestStatus]; payload: Request }
  | { type: ActionTypes['FETCH_SUCCESS']; payload: Collection }
  | { type: ActionTypes['FETCH_NEXT_SUCCESS']; payload: Collection };

export const collectionInitialState: CollectionState<never> = {
  ...idleList,
  data: {},
  ids: [],
  statuses: {},
};

export const createCollectionReducer =
  <Request, Collection extends { id: ContentId }>(
    types: ActionTypes,
    getId: (request: Request) => ContentId,
    normalize: (
      page: Collection,
      state: CollectionState<Collection>,
      isNextPage: boolean,
    ) => Pick<CollectionState<Collection>, 'ids' | 'data'>,
  ) =>
  (
    state: CollectionState<Collection> = collectionInitialState,
    action: Action<Request, Collection>,
  ): CollectionState<Collection> => {
    const withStatus = (id: ContentId, update: typeof failPage) => ({
      ...update(state),
      statuses: updateStatus(state.statuses, id, update),
    });
    switch (action.type) {
      case types.FETCH_REQUEST:
        return withStatus(getId(action.payload), requestFirstPage);
      case types.FETCH_NEXT_REQUEST:
        return withStatus(getId(action.payload), requestNextPage);
      case types.FETCH_FAILURE:
        return withStatus(getId(action.payload), failPage);
      case types.FETCH_SUCCESS:
      case types.FETCH_NEXT_SUCCESS: {
        const isNextPage = action.type === types.FETCH_NEXT_SUCCESS;
        return {
          ...withStatus(action.payload.id, receivePage),
          ...normalize(action.payload, state, isNextPage),
        };
      }
      default:
        return state;
    }
  };

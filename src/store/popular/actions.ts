import type {
  PopularEventsPage,
  PopularPageRequest,
  PopularResponse,
  PopularType,
  PopularVodsPage,
} from '@/api/popular';
import { type ActionOf, createAction } from '@/store/createAction';

export const PopularActionTypes = {
  FETCH_REQUEST: '[Popular] FETCH_REQUEST',
  FETCH_SUCCESS: '[Popular] FETCH_SUCCESS',
  FETCH_FAILURE: '[Popular] FETCH_FAILURE',
  FETCH_NEXT_PAGE_REQUEST: '[Popular] FETCH_NEXT_PAGE_REQUEST',
  FETCH_NEXT_PAGE_SUCCESS: '[Popular] FETCH_NEXT_PAGE_SUCCESS',
} as const;

export const PopularActions = {
  fetchPopularRequest: () => createAction(PopularActionTypes.FETCH_REQUEST),
  fetchPopularSuccess: (response: PopularResponse) =>
    createAction(PopularActionTypes.FETCH_SUCCESS, response),
  /** Without an id, the first pages of both lists have failed. */
  fetchPopularFailure: (bucketId?: PopularType) =>
    createAction(PopularActionTypes.FETCH_FAILURE, bucketId),

  fetchPopularNextPageRequest: (request: PopularPageRequest) =>
    createAction(PopularActionTypes.FETCH_NEXT_PAGE_REQUEST, request),
  fetchPopularNextPageSuccess: (
    page: (PopularEventsPage | PopularVodsPage) & { bucketId: PopularType },
  ) => createAction(PopularActionTypes.FETCH_NEXT_PAGE_SUCCESS, page),
};
export type PopularAction = ActionOf<typeof PopularActions>;

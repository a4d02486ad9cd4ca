/*
 * Defines the actions of a news item fetch.
 */
import type { NewsItem, NewsItemRequest } from '@/api/newsItem';
import { type ActionOf, createAction } from '@/store/createAction';

export const NewsItemActionTypes = {
  FETCH_REQUEST: '[NewsItem] FETCH_REQUEST',
  FETCH_SUCCESS: '[NewsItem] FETCH_SUCCESS',
  FETCH_FAILURE: '[NewsItem] FETCH_FAILURE',
} as const;

export const NewsItemActions = {
  fetchRequest: (request: NewsItemRequest) =>
    createAction(NewsItemActionTypes.FETCH_REQUEST, request),
  // The request travels with its content so that the reducer can store the two together, and
  // request then describes the data held and not a fetch still under way.
  fetchSuccess: (response: { content: Partial<NewsItem>; request: NewsItemRequest }) =>
    createAction(NewsItemActionTypes.FETCH_SUCCESS, response),
  fetchFailure: () => createAction(NewsItemActionTypes.FETCH_FAILURE),
};
export type NewsItemAction = ActionOf<typeof NewsItemActions>;

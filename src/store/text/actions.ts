/*
 * Defines the actions of a text fetch: a request names the text keys, a success carries the texts,
 * and a failure carries nothing, not even the keys.
 */
import type { Texts } from '@/api/text';
import { type ActionOf, createAction } from '@/store/createAction';

export const TextActionTypes = {
  FETCH_REQUEST: '[Text] FETCH_REQUEST',
  FETCH_SUCCESS: '[Text] FETCH_SUCCESS',
  FETCH_FAILURE: '[Text] FETCH_FAILURE',
} as const;

export const TextActions = {
  fetchRequest: (keys: string[]) => createAction(TextActionTypes.FETCH_REQUEST, keys),
  fetchSuccess: (texts: Texts) => createAction(TextActionTypes.FETCH_SUCCESS, texts),
  fetchFailure: () => createAction(TextActionTypes.FETCH_FAILURE),
};
export type TextAction = ActionOf<typeof TextActions>;

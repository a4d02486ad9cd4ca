/*
 * Builds the two actions of token generation: the request carries no payload, and the success
 * carries the whole state that holds the new token.
 */
import { createAction } from '@/store/createAction';
import type { XeoState } from './types';

export const GENERATE_XEO_TOKEN = 'xeo/GENERATE_TOKEN';
export const GENERATE_XEO_TOKEN_SUCCESS = 'xeo/GENERATE_TOKEN_SUCCESS';

export const generateXeoToken = () => createAction(GENERATE_XEO_TOKEN);
export const generateXeoTokenSuccess = (payload: XeoState) =>
  createAction(GENERATE_XEO_TOKEN_SUCCESS, payload);

export type XeoAction = ReturnType<typeof generateXeoToken | typeof generateXeoTokenSuccess>;

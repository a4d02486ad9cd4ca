/*
 * Takes the token from a success action and returns the same state object for other actions.
 */
import { GENERATE_XEO_TOKEN_SUCCESS, type XeoAction } from './actions';
import type { XeoState } from './types';

const initialState: XeoState = { xeoToken: null };

export const xeoReducer = (state = initialState, action: XeoAction): XeoState =>
  action.type === GENERATE_XEO_TOKEN_SUCCESS ? { xeoToken: action.payload.xeoToken } : state;

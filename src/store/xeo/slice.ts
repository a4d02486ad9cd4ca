/*
 * Holds the companion chat's token, which is null at first. The request action only wakes the
 * saga, which puts the success action with the token that this state then takes over.
 */
import { createAction } from '@/store/createAction';

export interface XeoState {
  /** The companion chat's token, once the chat service has accepted it. */
  xeoToken: string | null;
}

export const GENERATE_XEO_TOKEN = 'xeo/GENERATE_TOKEN';
export const GENERATE_XEO_TOKEN_SUCCESS = 'xeo/GENERATE_TOKEN_SUCCESS';

export const generateXeoToken = () => createAction(GENERATE_XEO_TOKEN);
export const generateXeoTokenSuccess = (payload: XeoState) =>
  createAction(GENERATE_XEO_TOKEN_SUCCESS, payload);

export type XeoAction = ReturnType<typeof generateXeoToken | typeof generateXeoTokenSuccess>;

const initialState: XeoState = { xeoToken: null };

/**
 * A request returns the same object, so an earlier token stays during generation.
 */
export const xeoReducer = (state = initialState, action: XeoAction): XeoState =>
  action.type === GENERATE_XEO_TOKEN_SUCCESS ? { xeoToken: action.payload.xeoToken } : state;

/*
 * Computes the next session from the session actions, always as a new object when something
 * changes.
 */
import { type SessionAction, SessionActionTypes } from './actions';
import type { SessionState } from './types';

export const sessionInitialState: SessionState = {
  cookiePolicyAgreed: false,
  isLoggingOut: false,
  tokens: { authorisationToken: null, refreshToken: null },
};

export function sessionReducer(state = sessionInitialState, action: SessionAction): SessionState {
  switch (action.type) {
    case SessionActionTypes.UPDATE:
      // The merge is shallow, so an update with `tokens` replaces both. The flag comes last and
      // ends a log-out whatever the update carries.
      return { ...state, ...action.session, isLoggingOut: false };
    case SessionActionTypes.REFRESH: {
      const { authorisationToken, user } = action;
      // The refresh token stays as it was.
      return { ...state, tokens: { ...state.tokens, authorisationToken }, user };
    }
    case SessionActionTypes.LOG_OUT:
      return { ...state, isLoggingOut: true };
    case SessionActionTypes.LOG_OUT_SUCCEED:
      return { ...state, isLoggingOut: false };
    default:
      return state;
  }
}

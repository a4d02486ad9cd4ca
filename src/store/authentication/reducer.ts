import { initialState as sessionInitialState } from '../session/reducer';
import { type AuthenticationAction, AuthenticationActionTypes } from './actions';
import type { AuthenticationState } from './types';

export const authenticationInitialState: AuthenticationState = {
  flows: {},
  countries: { data: [], isFetching: false },
  consentLabels: { data: [], values: [], isFetching: false },
  session: sessionInitialState,
};

export function authenticationReducer(
  state = authenticationInitialState,
  action: AuthenticationAction,
): AuthenticationState {
  const { session } = state;
  switch (action.type) {
    case AuthenticationActionTypes.UPDATE_SESSION:
      return { ...state, session: { ...session, ...action.payload } };
    case AuthenticationActionTypes.LOGOUT_STARTED: {
      const { tokens } = sessionInitialState;
      return { ...state, session: { ...session, isLoggingOut: true, tokens } };
    }
    case AuthenticationActionTypes.LOGOUT_SUCCESS:
      return { ...state, session: { ...session, isLoggingOut: false } };
    default:
      return state;
  }
}

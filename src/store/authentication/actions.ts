import { type ActionOf, createAction } from '../createAction';
import type { SessionState } from '../session/types';

export const AuthenticationActionTypes = {
  LOGOUT_STARTED: '[Authentication] LOGOUT_STARTED',
  LOGOUT_SUCCESS: '[Authentication] LOGOUT_SUCCESS',
  UPDATE_SESSION: '[Authentication] UPDATE_SESSION',
} as const;

export const AuthenticationActions = {
  logout: () => createAction(AuthenticationActionTypes.LOGOUT_STARTED),
  logoutSuccess: () => createAction(AuthenticationActionTypes.LOGOUT_SUCCESS),
  updateSession: (session: Partial<SessionState>) =>
    createAction(AuthenticationActionTypes.UPDATE_SESSION, session),
};
export type AuthenticationAction = ActionOf<typeof AuthenticationActions>;

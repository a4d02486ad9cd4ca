import { SupportedFeatures } from '@/services/features';
import type { AuthTokens, SessionUser } from '@/services/session';
import type { ActionOf } from '@/store/createAction';
import type { RootState } from '@/store/slices';

/** Each generation keeps one: legacy in `services.session`, flow in `authentication.session`. */
export interface SessionState {
  /** Both generations use the one of the legacy session, because that is persisted. */
  cookiePolicyAgreed: boolean;
  /** The app shows the loader while this is true. */
  isLoggingOut: boolean;
  tokens: AuthTokens;
  user?: SessionUser;
}

export const SessionActionTypes = {
  UPDATE: 'session/UPDATE',
  REFRESH: 'session/REFRESH',
  LOG_OUT: 'session/LOG_OUT',
  LOG_OUT_SUCCEED: 'session/LOG_OUT_SUCCEED',
} as const;

export const SessionActions = {
  update: (session: Partial<SessionState>) => ({ type: SessionActionTypes.UPDATE, session }),
  refresh: (refreshed: { authorisationToken: string; user: SessionUser }) => ({
    type: SessionActionTypes.REFRESH,
    ...refreshed,
  }),
  logout: () => ({ type: SessionActionTypes.LOG_OUT }),
  logoutSucceed: () => ({ type: SessionActionTypes.LOG_OUT_SUCCEED }),
};
export type SessionAction = ActionOf<typeof SessionActions>;

export const sessionInitialState: SessionState = {
  cookiePolicyAgreed: false,
  isLoggingOut: false,
  tokens: { authorisationToken: null, refreshToken: null },
};

export function sessionReducer(state = sessionInitialState, action: SessionAction): SessionState {
  switch (action.type) {
    case SessionActionTypes.UPDATE:
      return { ...state, ...action.session, isLoggingOut: false };
    case SessionActionTypes.REFRESH: {
      const { authorisationToken, user } = action;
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

/** The session of the active sign-in generation; outside `auth/`, only this checks the switch. */
export const getActiveSession = ({ authentication, services }: RootState) =>
  (SupportedFeatures.config.enableNewAuthflow ? authentication : services).session;

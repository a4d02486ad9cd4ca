/*
 * Defines the session actions and derives their union type from the creators, so that a new
 * creator extends the union.
 */
import type { SessionUser } from '@/services/session';
import type { ActionOf } from '@/store/createAction';
import type { SessionState } from './types';

export const SessionActionTypes = {
  UPDATE: 'session/UPDATE',
  REFRESH: 'session/REFRESH',
  LOG_OUT: 'session/LOG_OUT',
  LOG_OUT_SUCCEED: 'session/LOG_OUT_SUCCEED',
} as const;

export const SessionActions = {
  update: (session: Partial<SessionState>) => ({ type: SessionActionTypes.UPDATE, session }),
  // The fields are spread into the action itself, so the reducer reads `action.user` and not a
  // payload.
  refresh: (refreshed: { authorisationToken: string; user: SessionUser }) => ({
    type: SessionActionTypes.REFRESH,
    ...refreshed,
  }),
  logout: () => ({ type: SessionActionTypes.LOG_OUT }),
  logoutSucceed: () => ({ type: SessionActionTypes.LOG_OUT_SUCCEED }),
};
export type SessionAction = ActionOf<typeof SessionActions>;

import { getEnvironment } from '@/store/environment/selectors';
import type { RootState } from '@/store/slices';
import { getStore } from '@/store/store';

const getSession = (state: RootState) => state.services.session;
const getSessionUser = (state?: RootState) => state && getSession(state).user;

/**
 * The legacy generation's session; code that serves both generations uses `getActiveSession`.
 * These are not in `slice.ts` because the store imports that file and this one imports the store.
 */
export const SessionSelectors = {
  get: () => getSession(getStore().getState()),
  getDecodedToken: () => getSessionUser(getStore().getState()),
  getEnvironment,
  getSession,
  getSessionUser,
  getGuest: (state: RootState) => Boolean(getSessionUser(state)?.gue),
};

import { getStore } from '@/store/store';
import { getActiveSession } from './slice';

const getUserId = () => getActiveSession(getStore().getState()).user?.sub;

/** Returns a check, for use after an `await`, that the user has not changed since this call. */
export function trackUser() {
  const id = getUserId();
  return () => getUserId() === id;
}

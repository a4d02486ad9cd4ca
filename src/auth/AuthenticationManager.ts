import { alert } from '@/platform/alert';
import { getLabel } from '@/services/translations';
import { auth } from './auth';
import { getAuthState, getTokens, isGuest, isLoggedIn, updateTokens } from './storedTokens';

let ending: Promise<void> | undefined;

/** Logs out and alerts the user once, however many requests report the expiry. */
const handleExpiredRefreshToken = () =>
  (ending ??= endExpiredSession().finally(() => {
    ending = undefined;
  }));

async function endExpiredSession() {
  // Read before the log-out, which may start a guest session.
  const { isGuest: wasGuest } = await getAuthState();
  await auth().logOut();
  if (wasGuest) return;
  alert(
    getLabel('sessionExpired'),
    getLabel('refreshTokenExpiredMessage'),
    [{ text: getLabel('ok').toUpperCase() }],
    { cancelable: false },
  );
}

/** The device's tokens, for callers outside `auth/`; inside it, this import would be a cycle. */
export const AuthenticationManager = {
  getState: getAuthState,
  getTokens,
  updateTokens,
  isLoggedIn,
  isGuest,
  handleExpiredRefreshToken,
};

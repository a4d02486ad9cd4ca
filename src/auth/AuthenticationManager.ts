import { alert } from '@/platform/alert';
import { getLabel } from '@/services/translations';
import { auth } from './auth';
import { getAuthState, getTokens, isGuest, isLoggedIn, updateTokens } from './storedTokens';

let isHandlingExpiry = false;

/** Logs out and alerts the user once, however many requests report the expiry. */
async function handleExpiredRefreshToken() {
  if (isHandlingExpiry) return;
  isHandlingExpiry = true;
  try {
    await auth().logOut();
    if ((await getAuthState()).isGuest) return;
    await new Promise<void>(onPress =>
      alert(
        getLabel('sessionExpired'),
        getLabel('refreshTokenExpiredMessage'),
        [{ text: getLabel('ok').toUpperCase(), onPress }],
        { cancelable: false },
      ),
    );
  } finally {
    isHandlingExpiry = false;
  }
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

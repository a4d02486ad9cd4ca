/*
 * Starts, restores, refreshes and ends the legacy session, keeping the stored tokens, the session
 * in the store and the Apple revoke listener in step. User and guest sign-ins alike go through
 * `onLoginSuccess`, which `guest` hands to `checkIn`. `autoLogin` restores stored tokens or falls
 * back to a guest, and `endSession` does the same fallback after clearing the user.
 */
import { acceptTokens, type LoginResult } from '@/auth/acceptTokens';
import { clearUser, startLogOut } from '@/auth/clearUser';
import { createAppleRevokeListener } from '@/auth/createAppleRevokeListener';
import { areGuestsAllowed, checkIn } from '@/auth/guest';
import { setupSessionUser } from '@/auth/sessionUser';
import { restoreTokens, updateTokens } from '@/auth/storedTokens';
import { waitForLogin } from '@/auth/waitForLogin';
import { showSplashScreen } from '@/navigation/overlays';
import { Analytics } from '@/services/analytics';
import {
  type AuthTokens,
  decode,
  decodeUser,
  NO_TOKENS,
  type SessionUser,
} from '@/services/session';
import { dispatchFetchPartitions, dispatchFetchUserPreferences, getStore } from '@/store';
import { SessionSelectors } from '@/store/session/legacySelectors';
import { SessionActions } from '@/store/session/slice';

/**
 * The arrow function delays the lookup of `logOut`, a `const` declared further down that could not
 * be read yet at this point.
 */
export const AppleRevokeListener = createAppleRevokeListener(() => logOut());

const withoutExpiry = ({ exp: _, ...user }: SessionUser) => user;

/**
 * The store is updated before the user's data is fetched, so the fetches run with the new session
 * in place. The store gets the user without `exp`; `setupSessionUser` gets the user complete.
 */
export async function onLoginSuccess(result: LoginResult) {
  const session = await acceptTokens(result);
  AppleRevokeListener.setListener(session.tokens.authorisationToken);
  getStore().dispatch(SessionActions.update({ ...session, user: withoutExpiry(session.user) }));
  await fetchUserData();
  await setupSessionUser(session.user);
}

/**
 * Only the preferences are awaited; the partitions load on their own.
 */
async function fetchUserData() {
  await dispatchFetchUserPreferences();
  dispatchFetchPartitions();
}

/**
 * `checkIn` makes 4 attempts with 2 seconds between them, then rejects and goes on after 15, 30,
 * 60 and again 60 seconds. It may also resolve with no guest signed in, when the root cannot be
 * replaced yet.
 */
export const guest = () => checkIn(onLoginSuccess);

export async function autoLogin() {
  await showSplashScreen(true);
  const tokens = await restoreTokens();
  reconcileSession(tokens);
  AppleRevokeListener.setListener(tokens.authorisationToken);
  if (tokens.authorisationToken) await fetchUserData();
  else if (areGuestsAllowed()) await guest();
}

/**
 * An empty token gives no user, so signing out and signing in share this conversion.
 */
const toSession = ({ authorisationToken, refreshToken }: AuthTokens) => ({
  tokens: { authorisationToken, refreshToken },
  user: authorisationToken ? withoutExpiry(decodeUser(authorisationToken)) : undefined,
});

export async function syncTokens(tokens: AuthTokens) {
  getStore().dispatch(SessionActions.update(toSession(tokens)));
}

/** The persisted session belongs to another user if the app was killed during a sign-in. */
function reconcileSession(tokens: AuthTokens) {
  const session = toSession(tokens);
  // Without a user on either side both values are undefined and nothing is dispatched.
  if (SessionSelectors.getDecodedToken()?.sub !== session.user?.sub) {
    getStore().dispatch(SessionActions.update(session));
  }
}

export async function updateAuthorisationToken(authorisationToken: string) {
  // Another user may have signed in meanwhile.
  if (SessionSelectors.getDecodedToken()?.sub !== decode(authorisationToken).sub) return;
  const user = withoutExpiry(decodeUser(authorisationToken));
  getStore().dispatch(SessionActions.refresh({ authorisationToken, user }));
}

export const logOut = () => startLogOut(endSession);

/**
 * The stored tokens go first, because the guest check-in gives up when it finds somebody still
 * logged in. `logoutSucceed` follows only once `waitForLogin` has resolved, so the new guest
 * session starts between the two actions.
 */
async function endSession() {
  const { dispatch } = getStore();
  await updateTokens({ tokens: NO_TOKENS, updateAsyncStorage: true });
  AppleRevokeListener.removeListener();
  await clearUser();
  dispatch(SessionActions.logout());
  if (areGuestsAllowed()) await waitForLogin(guest());
  dispatch(SessionActions.logoutSucceed());
}

/** Used when the API environment changes; the stored tokens are kept. */
export function revoke() {
  Analytics.manager?.unsetUser();
  getStore().dispatch(SessionActions.logout());
}

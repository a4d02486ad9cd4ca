import { acceptTokens, type LoginResult } from '@/auth/acceptTokens';
import { clearUser, startLogOut } from '@/auth/clearUser';
import { createAppleRevokeListener } from '@/auth/createAppleRevokeListener';
import { areGuestsAllowed, checkIn } from '@/auth/guest';
import { setupSessionUser } from '@/auth/sessionUser';
import { getAuthState, restoreTokens, updateTokens } from '@/auth/storedTokens';
import { waitForLogin } from '@/auth/waitForLogin';
import { showSplashScreen } from '@/navigation/overlays';
import { DynamicModules } from '@/platform/modules';
import { LoggerService } from '@/services/logger';
import { decode, NO_TOKENS } from '@/services/session';
import { summarizeError } from '@/services/summarizeError';
import { dispatchFetchUserPreferences, getStore } from '@/store';
import { AuthenticationActions } from '@/store/authentication/actions';
import { Flows } from '@/store/authentication/enumerations';

export const AppleRevokeListener = createAppleRevokeListener(() => logout());

export async function onLoginSuccess(result: LoginResult) {
  const session = await acceptTokens(result);
  AppleRevokeListener.setListener(session.tokens.authorisationToken);
  getStore().dispatch(AuthenticationActions.updateSession(session));
  if (!session.user.gue) discardRegistration();
  await dispatchFetchUserPreferences();
  await setupSessionUser(session.user);
}

/** A log-out keeps the registration form, so the next user would see what this one entered. */
function discardRegistration() {
  const { dispatch } = getStore();
  dispatch(AuthenticationActions.deleteFlow({ flowId: Flows.REGISTER }));
  dispatch(AuthenticationActions.updateConsentValues([]));
}

export const loginAsGuest = () => checkIn(onLoginSuccess);

export async function autoLogin() {
  await showSplashScreen(true);
  const tokens = await restoreTokens();
  await updateTokens({ tokens, updateStore: true });
  AppleRevokeListener.setListener(tokens.authorisationToken);
  if (tokens.authorisationToken) await dispatchFetchUserPreferences();
  else if (areGuestsAllowed()) await loginAsGuest();
}

export async function updateAuthorisationToken(authorisationToken: string) {
  // Read from storage, because the store's refresh token may be outdated.
  const { decodedAuthToken, refreshToken } = (await getAuthState()).tokens;
  // Another user may have signed in meanwhile.
  if (decodedAuthToken?.sub !== decode(authorisationToken).sub) return;
  await updateTokens({
    tokens: { authorisationToken, refreshToken },
    updateAsyncStorage: true,
    updateStore: true,
  });
}

export const logout = () => startLogOut(endSession);

async function endSession() {
  const { dispatch } = getStore();
  await updateTokens({
    tokens: NO_TOKENS,
    updateAsyncStorage: true,
    updateStore: true,
  });
  AppleRevokeListener.removeListener();
  DynamicModules.google()
    ?.revokeAccess()
    .catch(() => {});
  dispatch(AuthenticationActions.logout());
  await clearUser();
  if (areGuestsAllowed()) {
    const guestLogin = loginAsGuest();
    guestLogin.catch(error =>
      LoggerService.logError({
        message: 'Authentication:logout:',
        stackTrace: JSON.stringify(summarizeError(error)),
      }),
    );
    await waitForLogin(guestLogin);
  }
  dispatch(AuthenticationActions.logoutSuccess());
}

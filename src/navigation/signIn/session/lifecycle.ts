import { AuthenticationApi } from '../../../api/authentication';
import { dynamicModules } from '../../../platform/modules';
import { Analytics } from '../../../services/analytics';
import { errorFacts } from '../../../services/errorFacts';
import { SupportedFeatures } from '../../../services/features';
import { LoggerService } from '../../../services/logger';
import { AuthenticationManager, NO_TOKENS } from '../../../services/session';
import { setupTheme } from '../../../services/theme';
import { dispatchFetchUserPreferences, getStore } from '../../../store';
import { AuthenticationActions } from '../../../store/authentication/actions';
import { setToDeviceLanguage } from '../../../store/language/actions';
import { NavigationState } from '../../NavigationState';
import { showSplashScreen } from '../../overlays';
import { createAppleRevokeListener } from '../AppleRevokeListener';
import { completeSignIn, type SignedIn } from '../completeSignIn';
import { areGuestsAllowed, retryCheckIn } from '../guest';

export const AppleRevokeListener = createAppleRevokeListener(() => logout());

export async function onLoginSuccess(signedIn: SignedIn) {
  await completeSignIn(signedIn, session => {
    AppleRevokeListener.setListener(session.tokens.authorisationToken);
    getStore().dispatch(AuthenticationActions.updateSession(session));
  });
}

/** Where guests are allowed, a failed sign-in leaves a session behind, so it is none of the app's. */
export function onLoginFailed(error: unknown) {
  if (areGuestsAllowed()) return;
  getStore().dispatch(AuthenticationActions.clearSession());
  throw error;
}

export async function loginAsGuest() {
  try {
    return await retryCheckIn(async () => {
      const tokens = await AuthenticationApi.loginAsGuest();
      await onLoginSuccess({ tokens, shouldShowSplashScreen: false });
      return tokens;
    });
  } catch (error) {
    onLoginFailed(error);
    throw error;
  }
}

/** Takes up the session that the device holds. Rejects when a guest cannot check in. */
export async function autoLogin() {
  await showSplashScreen(true);
  const { tokens, isLoggedIn } = await AuthenticationManager.getState();
  if (isLoggedIn) {
    await AuthenticationManager.updateTokens({ tokens, updateStore: true });
    AppleRevokeListener.setListener(tokens.authorisationToken);
    await dispatchFetchUserPreferences();
    return;
  }
  // One token without the other, or one that cannot be read, is no session.
  await AuthenticationManager.updateTokens({ tokens: NO_TOKENS, updateAsyncStorage: true });
  if (areGuestsAllowed()) await loginAsGuest();
}

/** Takes over an access token that says more of the same user. */
export async function updateAuthorisationToken(authorisationToken: string) {
  // The store's refresh token can be an older one, which is of no use any more.
  const { refreshToken } = (await AuthenticationManager.getState()).tokens;
  await AuthenticationManager.updateTokens({
    tokens: { authorisationToken, refreshToken },
    updateAsyncStorage: true,
    updateStore: true,
  });
}

const reportFailedLogOut = (error: unknown) =>
  LoggerService.logError({
    message: 'Authentication:logout:',
    stackTrace: JSON.stringify(errorFacts(error)),
  });

/** Never rejects. */
export async function logout() {
  const { dispatch } = getStore();
  try {
    await showSplashScreen();
    await AuthenticationManager.updateTokens({ tokens: NO_TOKENS, updateAsyncStorage: true });
    dynamicModules
      .google()
      ?.revokeAccess()
      .catch(() => {});
    dispatch(AuthenticationActions.logout());
    dispatch(AuthenticationActions.updateSession({ tokens: NO_TOKENS, user: undefined }));
    if (areGuestsAllowed()) await loginAsGuest().catch(reportFailedLogOut);
    Analytics.manager?.unsetUser();
    NavigationState.resetAppStartCb();
    if (SupportedFeatures.config.enableThemeSetup) await setupTheme().catch(reportFailedLogOut);
    AppleRevokeListener.removeListener();
    dispatch(setToDeviceLanguage());
  } catch (error) {
    reportFailedLogOut(error);
  } finally {
    dispatch(AuthenticationActions.logoutSuccess());
  }
}

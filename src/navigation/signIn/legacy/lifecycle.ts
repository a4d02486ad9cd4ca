import { LegacyAuthApi } from '../../../api/legacyAuth';
import { Analytics } from '../../../services/analytics';
import { SupportedFeatures } from '../../../services/features';
import {
  AuthenticationManager,
  type AuthTokens,
  decodeUser,
  NO_TOKENS,
  type SessionUser,
} from '../../../services/session';
import { setupTheme } from '../../../services/theme';
import { dispatchFetchPartitions, dispatchFetchUserPreferences, getStore } from '../../../store';
import { setToDeviceLanguage } from '../../../store/language/actions';
import { SessionActions } from '../../../store/session/actions';
import { initialState } from '../../../store/session/reducer';
import { NavigationState } from '../../NavigationState';
import { showSplashScreen } from '../../overlays';
import { createAppleRevokeListener } from '../AppleRevokeListener';
import { completeSignIn, type SignedIn } from '../completeSignIn';
import { areGuestsAllowed, retryCheckIn } from '../guest';

export const AppleRevokeListener = createAppleRevokeListener(() => logOut());

const withoutExpiry = ({ exp: _, ...user }: SessionUser) => user;

export async function onLoginSuccess(signedIn: SignedIn) {
  await completeSignIn(signedIn, session => {
    AppleRevokeListener.setListener(session.tokens.authorisationToken);
    getStore().dispatch(SessionActions.update({ ...session, user: withoutExpiry(session.user) }));
    dispatchFetchPartitions();
  });
}

/** Where guests are allowed, a failed sign-in leaves the session as it was. */
export function resetFailedSignIn(error: unknown) {
  if (areGuestsAllowed()) return;
  getStore().dispatch(SessionActions.update(initialState));
  throw error;
}

export async function guest() {
  try {
    return await retryCheckIn(async () => {
      const { parsedData: tokens } = await LegacyAuthApi.guest();
      await onLoginSuccess({ tokens, shouldShowSplashScreen: false });
      return tokens;
    });
  } catch (error) {
    resetFailedSignIn(error);
    throw error;
  }
}

/** Should the process have ended between the two, the record is of another user than the tokens. */
function correctRecord({ authorisationToken, refreshToken }: AuthTokens) {
  const { dispatch, getState } = getStore();
  const user = authorisationToken ? withoutExpiry(decodeUser(authorisationToken)) : undefined;
  if (getState().services.session.user?.sub === user?.sub) return;
  dispatch(SessionActions.update({ tokens: { authorisationToken, refreshToken }, user }));
}

/** Goes on with the session that the device holds. Rejects when a guest cannot check in. */
export async function autoLogin() {
  await showSplashScreen(true);
  const { tokens, isLoggedIn } = await AuthenticationManager.getState();
  if (isLoggedIn) {
    correctRecord(tokens);
    AppleRevokeListener.setListener(tokens.authorisationToken);
    await dispatchFetchUserPreferences();
    dispatchFetchPartitions();
    return;
  }
  // One token without the other, or one that cannot be read, is no session.
  correctRecord(NO_TOKENS);
  await AuthenticationManager.updateTokens({ tokens: NO_TOKENS, updateAsyncStorage: true });
  if (areGuestsAllowed()) await guest();
}

/** Takes over an access token that says more of the same user. */
export const updateAuthorisationToken = (authorisationToken: string) =>
  void getStore().dispatch(
    SessionActions.refresh({
      authorisationToken,
      user: withoutExpiry(decodeUser(authorisationToken)),
    }),
  );

export async function logOut() {
  const { dispatch } = getStore();
  await showSplashScreen();
  Analytics.manager?.unsetUser();
  NavigationState.resetAppStartCb();
  await AuthenticationManager.updateTokens({ tokens: NO_TOKENS, updateAsyncStorage: true });
  // Signed out all the same, in the colours that are there.
  if (SupportedFeatures.config.enableThemeSetup) await setupTheme().catch(() => {});
  AppleRevokeListener.removeListener();
  dispatch(setToDeviceLanguage());
  dispatch(SessionActions.logout());
  if (areGuestsAllowed()) await guest().catch(() => {});
  dispatch(SessionActions.logoutSucceed());
}

/** For a change of the API environment, which leaves the stored tokens alone. */
export function revoke() {
  Analytics.manager?.unsetUser();
  getStore().dispatch(SessionActions.logout());
}

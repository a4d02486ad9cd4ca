import { showSplashScreen } from '@/navigation/overlays';
import { crashReporter } from '@/platform/crashReporter';
import { type AuthTokens, decodeUser, type SessionUser } from '@/services/session';
import { getStore } from '@/store';
import { AccountActions } from '@/store/account/actions';
import { ContentActions } from '@/store/content/actions';
import { ProfileActions } from '@/store/profile/slice';
import { SessionActions } from '@/store/session/slice';
import { generateXeoTokenSuccess } from '@/store/xeo/slice';
import { rememberAccount } from './accountLinking';
import { resetPushRegistration } from './pushPermission';
import { getAuthState, updateTokens } from './storedTokens';

export interface LoginResult {
  tokens: AuthTokens;
  shouldShowSplashScreen: boolean;
  /** Remembered on this device, so that account linking is offered only once. */
  accountIdentifier?: string;
}

/** Saves the tokens of a sign-in and returns the session, which the caller must store at once. */
export async function acceptTokens({
  tokens,
  shouldShowSplashScreen,
  accountIdentifier,
}: LoginResult) {
  if (!tokens.authorisationToken || !tokens.refreshToken) throw new Error('missingToken');
  const { dispatch } = getStore();
  const user = decodeUser(tokens.authorisationToken);
  if (user.sub) crashReporter.setUser({ id: user.sub });
  // Without the loader, the main layout would appear twice: now, and in the user's language.
  if (shouldShowSplashScreen) await showSplashScreen();
  else dispatch(ProfileActions.updateAlignmentPending());

  const hasUserStayed = await isSameUser(user);
  await resetPushRegistration();
  await updateTokens({ tokens, updateAsyncStorage: true });
  // The catalogue holds the previous user's progress and access levels.
  dispatch(ContentActions.empty());
  if (!hasUserStayed) {
    dispatch(AccountActions.reset());
    dispatch(generateXeoTokenSuccess({ xeoToken: null }));
  }
  if (accountIdentifier) await rememberAccount(accountIdentifier);
  dispatch(SessionActions.update({ cookiePolicyAgreed: hasUserStayed }));
  return { tokens, user };
}

async function isSameUser({ sub }: SessionUser) {
  const { tokens } = await getAuthState();
  return tokens.decodedAuthToken !== null && tokens.decodedAuthToken.sub === sub;
}

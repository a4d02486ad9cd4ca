import { crashReporter } from '../../platform/crashReporter';
import {
  AuthenticationManager,
  type AuthTokens,
  decodeUser,
  type SessionUser,
} from '../../services/session';
import { dispatchFetchUserPreferences } from '../../store';
import { showSplashScreen } from '../overlays';
import { rememberAccount } from './accounts';
import { setupSessionUser } from './sessionUser';

export interface SignedIn {
  tokens: AuthTokens;
  shouldShowSplashScreen: boolean;
  /** What the account is remembered by on this device. */
  accountIdentifier?: string;
}

interface NewSession {
  cookiePolicyAgreed: boolean;
  tokens: AuthTokens;
  user: SessionUser;
}

/** The road on which each sign-in ends; the generations differ in where they keep the session. */
export async function completeSignIn(
  { tokens, shouldShowSplashScreen, accountIdentifier }: SignedIn,
  keepSession: (session: NewSession) => void,
) {
  if (!tokens.authorisationToken) throw new Error('missingToken');
  const user = decodeUser(tokens.authorisationToken);
  if (user.sub) crashReporter.setUser({ id: user.sub });
  if (shouldShowSplashScreen) await showSplashScreen();

  const cookiePolicyAgreed = await isSameUser(user);
  await AuthenticationManager.updateTokens({ tokens, updateAsyncStorage: true });
  if (accountIdentifier) await rememberAccount(accountIdentifier);
  // Before all that reads it: the preferences, the theme, and the root that the app now shows.
  keepSession({ cookiePolicyAgreed, tokens, user });

  await dispatchFetchUserPreferences();
  await setupSessionUser(user);
}

async function isSameUser({ sub }: SessionUser) {
  const { tokens } = await AuthenticationManager.getState();
  return tokens.decodedAuthToken !== null && tokens.decodedAuthToken.sub === sub;
}

import { showSplashScreen } from '@/navigation/overlays';
import { crashReporter } from '@/platform/crashReporter';
import {
  AuthenticationManager,
  type AuthTokens,
  decodeUser,
  NO_TOKENS,
  type SessionUser,
} from '@/services/session';
import { rememberAccount } from './accounts';

export interface SignedIn {
  tokens: AuthTokens;
  shouldShowSplashScreen: boolean;
  /** What the account is remembered by on this device. */
  accountIdentifier?: string;
}

/** Stores what a sign-in was answered with. The session it gives belongs into the store at once. */
export async function acceptTokens({
  tokens,
  shouldShowSplashScreen,
  accountIdentifier,
}: SignedIn) {
  if (!tokens.authorisationToken || !tokens.refreshToken) throw new Error('missingToken');
  const user = decodeUser(tokens.authorisationToken);
  if (user.sub) crashReporter.setUser({ id: user.sub });
  if (shouldShowSplashScreen) await showSplashScreen();

  const cookiePolicyAgreed = await isSameUser(user);
  await AuthenticationManager.updateTokens({ tokens, updateAsyncStorage: true });
  if (accountIdentifier) await rememberAccount(accountIdentifier);
  return { cookiePolicyAgreed, tokens, user };
}

async function isSameUser({ sub }: SessionUser) {
  const { tokens } = await AuthenticationManager.getState();
  return tokens.decodedAuthToken !== null && tokens.decodedAuthToken.sub === sub;
}

/** One token without the other, or one that cannot be read, is no session: none are left then. */
export async function readStoredTokens(): Promise<AuthTokens> {
  const { tokens, isLoggedIn } = await AuthenticationManager.getState();
  if (isLoggedIn) return tokens;
  await AuthenticationManager.updateTokens({ tokens: NO_TOKENS, updateAsyncStorage: true });
  return NO_TOKENS;
}

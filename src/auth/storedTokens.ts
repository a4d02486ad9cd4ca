import { AsyncStorageProvider, StorageKeys } from '@/services/dependencyManager';
import { LoggerService } from '@/services/logger';
import {
  type AuthState,
  type AuthTokens,
  decode,
  decodeUser,
  NO_TOKENS,
  UserSegmentManager,
} from '@/services/session';
import { summarizeError } from '@/services/summarizeError';
import { getStore } from '@/store';
import { AuthenticationActions } from '@/store/authentication/actions';

interface TokenUpdate {
  tokens: AuthTokens;
  updateAsyncStorage?: boolean;
  /** Writes to the flow session only; the legacy generation updates its own. */
  updateStore?: boolean;
}

const storage = new AsyncStorageProvider();

async function writeTokens({ authorisationToken, refreshToken }: AuthTokens) {
  const isOtherSession = (await storage.get(StorageKeys.REFRESH_TOKEN)) !== refreshToken;
  // The old refresh token goes first, so that a crash between the writes never mixes two users.
  if (isOtherSession) await storage.set(StorageKeys.REFRESH_TOKEN, '');
  await storage.set(StorageKeys.AUTH_TOKEN, authorisationToken ?? '');
  if (isOtherSession) await storage.set(StorageKeys.REFRESH_TOKEN, refreshToken ?? '');
}

/** Never rejects. */
export async function updateTokens({ tokens, updateAsyncStorage, updateStore }: TokenUpdate) {
  const { authorisationToken, refreshToken } = tokens;
  if (!authorisationToken) UserSegmentManager.clear();
  try {
    if (updateAsyncStorage) await writeTokens(tokens);
    if (updateStore) {
      getStore().dispatch(
        AuthenticationActions.updateSession({
          tokens: { authorisationToken, refreshToken },
          user: authorisationToken ? decodeUser(authorisationToken) : undefined,
        }),
      );
    }
  } catch (error) {
    LoggerService.logError({
      message: 'AuthenticationManager: Failed to update user token in store',
      stackTrace: JSON.stringify(summarizeError(error)),
    });
  }
}

/** Rejects when the stored access token cannot be decoded. */
export async function getTokens(): Promise<AuthState['tokens']> {
  const authorisationToken = await storage.get(StorageKeys.AUTH_TOKEN);
  const refreshToken = await storage.get(StorageKeys.REFRESH_TOKEN);
  const decodedAuthToken = authorisationToken ? decode(authorisationToken) : null;
  return { authorisationToken, decodedAuthToken, refreshToken };
}

export const isLoggedIn = ({ authorisationToken, refreshToken }: AuthTokens) =>
  Boolean(authorisationToken && refreshToken);

export const isGuest = ({ decodedAuthToken }: Pick<AuthState['tokens'], 'decodedAuthToken'>) =>
  Boolean(decodedAuthToken?.gue);

/** Unreadable tokens count as signed out. */
export async function getAuthState(): Promise<AuthState> {
  const tokens = await getTokens().catch(() => ({ ...NO_TOKENS, decodedAuthToken: null }));
  return { tokens, isGuest: isGuest(tokens), isLoggedIn: isLoggedIn(tokens) };
}

/** Clears an incomplete or corrupt pair, because it cannot continue a session. */
export async function restoreTokens(): Promise<AuthTokens> {
  const tokens = await getTokens().catch(() => undefined);
  if (tokens && isLoggedIn(tokens)) return tokens;
  // If both are missing, the storage may have failed to respond, and must keep them.
  const areMissing = tokens && !tokens.authorisationToken && !tokens.refreshToken;
  if (!areMissing) await updateTokens({ tokens: NO_TOKENS, updateAsyncStorage: true });
  return NO_TOKENS;
}

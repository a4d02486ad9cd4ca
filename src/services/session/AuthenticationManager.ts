import { alert } from '@/platform/alert';
import { AsyncStorageProvider, StorageKeys } from '@/services/dependencyManager/storage';
import { logOut } from '@/services/http/vpn';
import { LoggerService } from '@/services/logger';
import { summarizeError } from '@/services/summarizeError';
import { getLabel } from '@/services/translations';
import { lateBound } from '@/utils/lateBound';
import { decode, decodeUser } from './sessionUser';
import type { AuthState, AuthTokens, SessionUser } from './types';

export const NO_TOKENS: AuthTokens = { authorisationToken: null, refreshToken: null };

/** Writes the tokens and their user to the flow-based session record. */
export const updateSession =
  lateBound<(session: { tokens: AuthTokens; user?: SessionUser }) => void>('updateSession');

interface TokenUpdate {
  tokens: AuthTokens;
  updateAsyncStorage?: boolean;
  updateStore?: boolean;
}

const storage = new AsyncStorageProvider();
let isExpiryUnderWay = false;

async function write({ authorisationToken, refreshToken }: AuthTokens) {
  const isOtherSession = (await storage.get(StorageKeys.REFRESH_TOKEN)) !== refreshToken;
  // Should the process end between the writes, no user is left with another's refresh token.
  if (isOtherSession) await storage.set(StorageKeys.REFRESH_TOKEN, '');
  await storage.set(StorageKeys.AUTH_TOKEN, authorisationToken ?? '');
  if (isOtherSession) await storage.set(StorageKeys.REFRESH_TOKEN, refreshToken ?? '');
}

/** The tokens of this device, and what they say of the user. Both sign-in generations use it. */
export const AuthenticationManager = {
  /** Never rejects. */
  async updateTokens({ tokens, updateAsyncStorage, updateStore }: TokenUpdate) {
    const { authorisationToken, refreshToken } = tokens;
    try {
      if (updateAsyncStorage) await write(tokens);
      if (updateStore) {
        updateSession({
          tokens: { authorisationToken, refreshToken },
          user: authorisationToken ? decodeUser(authorisationToken) : undefined,
        });
      }
    } catch (error) {
      LoggerService.logError({
        message: 'AuthenticationManager: Failed to update user token in store',
        stackTrace: JSON.stringify(summarizeError(error)),
      });
    }
  },

  /** Rejects when the stored access token cannot be read. */
  async getTokens(): Promise<AuthState['tokens']> {
    const authorisationToken = await storage.get(StorageKeys.AUTH_TOKEN);
    const refreshToken = await storage.get(StorageKeys.REFRESH_TOKEN);
    const decodedAuthToken = authorisationToken ? decode(authorisationToken) : null;
    return { authorisationToken, decodedAuthToken, refreshToken };
  },

  isLoggedIn: ({ authorisationToken, refreshToken }: AuthTokens) =>
    Boolean(authorisationToken && refreshToken),

  isGuest: ({ decodedAuthToken }: Pick<AuthState['tokens'], 'decodedAuthToken'>) =>
    Boolean(decodedAuthToken?.gue),

  /** Whose tokens cannot be read is signed out. */
  async getState(): Promise<AuthState> {
    const tokens = await AuthenticationManager.getTokens().catch(() => ({
      ...NO_TOKENS,
      decodedAuthToken: null,
    }));
    return {
      tokens,
      isGuest: AuthenticationManager.isGuest(tokens),
      isLoggedIn: AuthenticationManager.isLoggedIn(tokens),
    };
  },

  /** Signs out whose session can no longer be renewed, and says so. Many may report it at once. */
  async handleExpiredRefreshToken() {
    if (isExpiryUnderWay) return;
    isExpiryUnderWay = true;
    try {
      await logOut();
      if ((await AuthenticationManager.getState()).isGuest) return;
      await new Promise<void>(onPress =>
        alert(
          getLabel('sessionExpired'),
          getLabel('refreshTokenExpiredMessage'),
          [{ text: getLabel('ok').toUpperCase(), onPress }],
          { cancelable: false },
        ),
      );
    } finally {
      isExpiryUnderWay = false;
    }
  },
};

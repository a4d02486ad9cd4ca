import { crashReporter } from '@/platform/crashReporter';
import { type AsyncStorageProvider, StorageKeys } from '@/services/dependencyManager/storage';
import { onTokensRefreshed } from './callbacks';
import { HTTPContentTypes, HTTPHeaders } from './constants';
import { bearer } from './requestMiddleware';
import { endSession, isRefusal } from './sessionEnd';
import type { HttpRequestOptions, HttpResult, Tokens } from './types';

/** The headers are those of the request that was refused, if one was. */
export type Refresh = (
  refused?: Pick<HttpRequestOptions, 'headers'>,
) => Promise<{ parsedData: Tokens }>;

const hasSameTokens = (one: Tokens, other: Tokens) =>
  one.authorisationToken === other.authorisationToken && one.refreshToken === other.refreshToken;

/**
 * Renews the stored tokens. Those who ask while that is under way share it, and a request that was
 * refused with an older token than the stored one needs no new one. Tokens that the backend does not
 * renew end the session, and are not tried again by requests whose answers come later.
 */
export function createRefresh(
  storage: AsyncStorageProvider,
  request: (options: HttpRequestOptions) => Promise<HttpResult<Tokens>>,
): Refresh {
  let underWay: Promise<HttpResult<Tokens>> | undefined;
  let count = 0;
  let refused: { tokens: Tokens; failure: unknown } | undefined;

  async function readTokens(): Promise<Tokens> {
    const [authorisationToken, refreshToken] = await Promise.all([
      storage.get(StorageKeys.AUTH_TOKEN),
      storage.get(StorageKeys.REFRESH_TOKEN),
    ]);
    return { authorisationToken, refreshToken };
  }

  const isStored = async ({ refreshToken }: Tokens) =>
    (await storage.get(StorageKeys.REFRESH_TOKEN)) === refreshToken;

  async function renew(old: Tokens, headers?: Record<string, string>) {
    const result = await request({
      headers: {
        ...headers,
        [HTTPHeaders.CONTENT_TYPE]: HTTPContentTypes.JSON,
        [HTTPHeaders.AUTHORIZATION]: bearer(old.authorisationToken),
      },
      body: JSON.stringify({ refreshToken: old.refreshToken }),
    });
    const { authorisationToken, refreshToken } = result.parsedData;
    // The sign-in page of a public network answers everything with success.
    if (!authorisationToken) throw new Error('The answer holds no new access token');
    // Who has signed out or in meanwhile keeps what that has stored.
    if (await isStored(old)) {
      await storage.set(StorageKeys.AUTH_TOKEN, authorisationToken);
      if (refreshToken) await storage.set(StorageKeys.REFRESH_TOKEN, refreshToken);
      onTokensRefreshed().catch(crashReporter.captureException);
    }
    return result;
  }

  return async ({ headers } = {}) => {
    const sent = headers?.[HTTPHeaders.AUTHORIZATION];
    while (!underWay) {
      const countBefore = count;
      const tokens = await readTokens();
      // Another refresh came while the device was reading: these may be the tokens before it.
      if (count !== countBefore) continue;
      if (sent && sent !== bearer(tokens.authorisationToken)) return { parsedData: tokens };
      if (refused && hasSameTokens(refused.tokens, tokens)) throw refused.failure;
      count++;
      underWay = renew(tokens, headers)
        .catch(async failure => {
          if (isRefusal(failure) && (await isStored(tokens))) {
            refused = { tokens, failure };
            endSession(tokens, failure);
          }
          throw failure;
        })
        .finally(() => {
          underWay = undefined;
        });
    }
    return underWay;
  };
}

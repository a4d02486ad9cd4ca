import { type AsyncStorageProvider, StorageKeys } from '../dependencyManager/storage';
import { HTTPContentTypes, HTTPHeaders } from './constants';
import { bearer } from './requestMiddleware';
import type { HttpRequestOptions, HttpResult } from './types';

export interface Tokens {
  authorisationToken: string | null;
  refreshToken?: string | null;
}

/** The headers are those of the request that was refused, if one was. */
export type Refresh = (
  refused?: Pick<HttpRequestOptions, 'headers'>,
) => Promise<{ parsedData: Tokens }>;

/**
 * Renews the stored tokens. Those who ask while that is under way share it, and a request that was
 * refused with an older token than the stored one needs no new one.
 */
export function createRefresh(
  storage: AsyncStorageProvider,
  request: (options: HttpRequestOptions) => Promise<HttpResult<Tokens>>,
): Refresh {
  let underWay: Promise<HttpResult<Tokens>> | undefined;
  let count = 0;

  async function readTokens(): Promise<Tokens> {
    const [authorisationToken, refreshToken] = await Promise.all([
      storage.get(StorageKeys.AUTH_TOKEN),
      storage.get(StorageKeys.REFRESH_TOKEN),
    ]);
    return { authorisationToken, refreshToken };
  }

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
    // Who has signed out or in meanwhile keeps what that has stored.
    if ((await storage.get(StorageKeys.REFRESH_TOKEN)) === old.refreshToken) {
      await storage.set(StorageKeys.AUTH_TOKEN, authorisationToken ?? '');
      if (refreshToken) await storage.set(StorageKeys.REFRESH_TOKEN, refreshToken);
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
      count++;
      underWay = renew(tokens, headers).finally(() => {
        underWay = undefined;
      });
    }
    return underWay;
  };
}

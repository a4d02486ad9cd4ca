import { crashReporter } from '@/platform/crashReporter';
import { jwt } from '@/platform/jwt';
import { runAlone } from '@/platform/otherTabs/runAlone';
import { type AsyncStorageProvider, StorageKeys } from '@/services/dependencyManager/storage';
import * as s from '@/utils/schema';
import { onTokensRefreshed } from './callbacks';
import { HTTPContentTypes, HTTPHeaders } from './constants';
import { bearer } from './requestMiddleware';
import { endSession, isRejection } from './sessionEnd';
import type { HttpRequestOptions, HttpResult, Tokens } from './types';

/** Takes the headers of the request that got a 401, if there was one. */
export type Refresh = (
  rejected?: Pick<HttpRequestOptions, 'headers'>,
) => Promise<{ parsedData: Tokens }>;

const refreshResponseSchema = s.object({
  authorisationToken: s.string,
  refreshToken: s.optional(s.string),
});

const hasSameTokens = (a: Tokens, b: Tokens) =>
  a.authorisationToken === b.authorisationToken && a.refreshToken === b.refreshToken;

const getSubject = (token?: string | null) => jwt.decode(token ?? '')?.sub;

/**
 * Refreshes the stored tokens. Concurrent callers share one request, and a caller whose token is
 * outdated needs none. Tokens that the backend rejects end the session and are never retried.
 */
export function createRefresh(
  storage: AsyncStorageProvider,
  url: string,
  post: (url: string, options: HttpRequestOptions) => Promise<HttpResult>,
): Refresh {
  let refreshRequest: ReturnType<Refresh> | undefined;
  let refreshCount = 0;
  let rejected: { tokens: Tokens; failure: unknown } | undefined;

  async function readTokens(): Promise<Tokens> {
    const [authorisationToken, refreshToken] = await Promise.all([
      storage.get(StorageKeys.AUTH_TOKEN),
      storage.get(StorageKeys.REFRESH_TOKEN),
    ]);
    return { authorisationToken, refreshToken };
  }

  /** False when the user has signed out or in since these tokens were read. */
  const isCurrent = async ({ refreshToken }: Tokens) =>
    (await storage.get(StorageKeys.REFRESH_TOKEN)) === refreshToken;

  async function requestTokens(old: Tokens, headers?: Record<string, string>) {
    let sentHeaders: Record<string, string> = {};
    try {
      return await post(url, {
        headers: {
          ...headers,
          [HTTPHeaders.CONTENT_TYPE]: HTTPContentTypes.JSON,
          [HTTPHeaders.AUTHORIZATION]: bearer(old.authorisationToken),
        },
        body: JSON.stringify({ refreshToken: old.refreshToken }),
        onSend(sent) {
          sentHeaders = sent;
        },
      });
    } catch (failure) {
      if (isRejection(failure) && (await isCurrent(old))) {
        rejected = { tokens: old, failure };
        endSession({ url, headers: sentHeaders, tokens: old, failure });
      }
      throw failure;
    }
  }

  async function refreshTokens(old: Tokens, headers?: Record<string, string>) {
    // Another tab may have refreshed them while this one waited for its turn.
    if (!(await isCurrent(old))) return { parsedData: await readTokens() };
    const { parsedData } = await requestTokens(old, headers);
    const tokens = s.tryParse(refreshResponseSchema, parsedData);
    if (!tokens?.authorisationToken) throw new Error('The response has no new access token');
    if (await isCurrent(old)) {
      // The refresh token goes first: the old one is spent, so losing it would end the session.
      if (tokens.refreshToken) await storage.set(StorageKeys.REFRESH_TOKEN, tokens.refreshToken);
      await storage.set(StorageKeys.AUTH_TOKEN, tokens.authorisationToken);
      onTokensRefreshed().catch(crashReporter.captureException);
    }
    return { parsedData: tokens };
  }

  async function getFreshTokens(headers?: Record<string, string>) {
    const sent = headers?.[HTTPHeaders.AUTHORIZATION];
    while (!refreshRequest) {
      const countBefore = refreshCount;
      const tokens = await readTokens();
      // Another refresh started during the read, so these tokens may be outdated.
      if (refreshCount !== countBefore) continue;
      if (sent && sent !== bearer(tokens.authorisationToken)) return { parsedData: tokens };
      if (rejected && hasSameTokens(rejected.tokens, tokens)) throw rejected.failure;
      refreshCount++;
      refreshRequest = runAlone(() => refreshTokens(tokens, headers)).finally(() => {
        refreshRequest = undefined;
      });
    }
    return refreshRequest;
  }

  return async ({ headers } = {}) => {
    const result = await getFreshTokens(headers);
    const sender = getSubject(headers?.[HTTPHeaders.AUTHORIZATION]);
    // The caller would otherwise replay one user's request in the next user's name.
    if (sender && sender !== getSubject(await storage.get(StorageKeys.AUTH_TOKEN))) {
      throw new Error('The user has changed since the request was sent');
    }
    return result;
  };
}

/*
 * Decides what a failed token refresh means for the session and carries out its end. createRefresh
 * first asks isRejection and calls endSession only for a final refusal. That reports the failure
 * with its secrets masked and then notifies the onSessionExpired listeners.
 */
import { crashReporter } from '@/platform/crashReporter';
import { summarizeError } from '@/services/summarizeError';
import { onSessionExpired } from './callbacks';
import { HTTPHeaders, METHODS, REFRESH_TOKEN_PATH } from './constants';
import { HttpError, isNotFound, isResponse, isTemporary } from './HttpError';
import type { Tokens } from './types';

interface RejectedRefresh {
  url: string;
  headers: Record<string, string>;
  tokens: Tokens;
  failure: unknown;
}

/** A temporary failure says nothing about the tokens, so the session stays. */
export const isRejection = (failure: unknown): failure is HttpError =>
  failure instanceof HttpError && !isTemporary(failure);

/** Whether a request failed because the session has ended, which has an alert of its own. */
export const hasEndedSession = (failure: unknown) =>
  isRejection(failure) &&
  isResponse(failure.response) &&
  failure.response.url.endsWith(REFRESH_TOKEN_PATH);

export function endSession(refresh: RejectedRefresh) {
  if (!isNotFound(refresh.failure)) reportRejection(refresh);
  // Not awaited, so the waiting requests fail at once with the original error, and a failing
  // listener is reported separately.
  onSessionExpired().catch(crashReporter.captureException);
}

const maskToken = (token?: string | null) => (token ? 'HAS TOKEN' : 'NO TOKEN');

/**
 * The masked values follow the spread to replace the real ones. A key "abcdefgh" becomes
 * "abcd****", and a missing one "****".
 */
function reportRejection({ url, headers, tokens, failure }: RejectedRefresh) {
  const request = {
    method: METHODS.post,
    headers: {
      ...headers,
      [HTTPHeaders.AUTHORIZATION]: maskToken(tokens.authorisationToken),
      [HTTPHeaders.API_KEY]: `${headers[HTTPHeaders.API_KEY]?.slice(0, 4) ?? ''}****`,
    },
    body: { refreshToken: maskToken(tokens.refreshToken) },
  };
  crashReporter.captureMessage('handleFailedRefreshToken404', {
    extra: { url, request, response: summarizeError(failure) },
  });
}

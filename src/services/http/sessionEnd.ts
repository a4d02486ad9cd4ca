import { crashReporter } from '@/platform/crashReporter';
import { summarizeError } from '@/services/summarizeError';
import { onSessionExpired } from './callbacks';
import { HTTPHeaders, METHODS } from './constants';
import { HttpError, isNotFound, isTemporary } from './HttpError';
import type { Tokens } from './types';

interface RejectedRefresh {
  url: string;
  headers: Record<string, string>;
  tokens: Tokens;
  failure: unknown;
}

/** A temporary failure says nothing about the tokens, so the session stays. */
export const isRejection = (failure: unknown) =>
  failure instanceof HttpError && !isTemporary(failure);

let isEnding = false;

/** True during the log-out that follows, whose alert is the only one that the user needs. */
export const isSessionEnding = () => isEnding;

export function endSession(refresh: RejectedRefresh) {
  if (!isNotFound(refresh.failure)) reportRejection(refresh);
  isEnding = true;
  onSessionExpired()
    .catch(crashReporter.captureException)
    .finally(() => {
      isEnding = false;
    });
}

const maskToken = (token?: string | null) => (token ? 'HAS TOKEN' : 'NO TOKEN');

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

import { crashReporter } from '@/platform/crashReporter';
import { summarizeError } from '@/services/summarizeError';
import { onSessionExpired } from './callbacks';
import { REFRESH_TOKEN_PATH } from './constants';
import { HttpError, isResponse } from './HttpError';
import type { Tokens } from './types';

const statusOf = (failure: unknown) =>
  failure instanceof HttpError && isResponse(failure.response)
    ? failure.response.status
    : undefined;

/** Without an answer the tokens may still be good: a tunnel is no reason to sign anybody out. */
export function isRefusal(failure: unknown) {
  const status = statusOf(failure);
  return status !== undefined && status !== 429;
}

export function endSession(tokens: Tokens, failure: unknown) {
  if (statusOf(failure) !== 404) reportRefusal(tokens, failure);
  onSessionExpired().catch(crashReporter.captureException);
}

function reportRefusal({ authorisationToken, refreshToken }: Tokens, failure: unknown) {
  const note = (token?: string | null) => (token ? 'HAS TOKEN' : 'NO TOKEN');
  const request = {
    headers: { Authorization: note(authorisationToken) },
    body: { refreshToken: note(refreshToken) },
  };
  crashReporter.captureMessage('handleFailedRefreshToken404', {
    extra: { url: REFRESH_TOKEN_PATH, request, response: summarizeError(failure) },
  });
}

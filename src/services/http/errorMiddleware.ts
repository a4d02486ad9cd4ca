import { crashReporter } from '../../platform/crashReporter';
import type { HttpResponse } from '../../platform/http/types';
import { hook } from '../hook';
import { HTTPContentTypes, HTTPHeaders, REFRESH_TOKEN_PATH } from './constants';
import { HttpError, isResponse } from './HttpError';
import type { Refresh } from './refresh';
import { bearer } from './requestMiddleware';
import type { ErrorMiddleware, FailedCall } from './types';

/** Signs out a user whose session can no longer be renewed, and says so. */
export const handleExpiredRefreshToken = hook(async () => {});

const isRefreshCall = ({ url }: FailedCall) => url.endsWith(REFRESH_TOKEN_PATH);

/** Only a request that carried an access token can be cured by a new one. */
const isTokenRefused = ({ failure, options }: FailedCall) => {
  const status = isResponse(failure) || failure instanceof HttpError ? failure.status : undefined;
  const sent = options.headers?.[HTTPHeaders.AUTHORIZATION] ?? bearer(null);
  return status === 401 && sent !== bearer(null);
};

/** Answers a refused access token with new tokens, and makes the call again. */
export const tokenRefresh =
  (refresh: Refresh): ErrorMiddleware =>
  next =>
  async call => {
    if (!isTokenRefused(call) || isRefreshCall(call) || call.refreshFailed) return next(call);
    const { url, options, request, handleResponse } = call;
    try {
      await refresh({ headers: options.headers });
    } catch (failure) {
      return next({ ...call, failure, refreshFailed: true });
    }
    const failure = await request(url, options).catch((error: unknown) => error);
    return isResponse(failure) && failure.ok
      ? handleResponse({ response: failure })
      : next({ ...call, failure });
  };

export const errorMiddleware: ErrorMiddleware = next => async call => {
  const { failure } = call;
  if (failure instanceof HttpError) return next(call);
  // Without an answer the tokens may still be good: a tunnel is no reason to sign anybody out.
  if (isRefreshCall(call) && isResponse(failure) && failure.status !== 429) {
    if (failure.status !== 404) reportFailedRefresh(call, failure);
    handleExpiredRefreshToken().catch(crashReporter.captureException);
  }
  const body = isResponse(failure) ? await readError(failure) : failure;
  return next({ ...call, failure: new HttpError(failure, body) });
};

async function readError(response: HttpResponse) {
  const isJson = response.headers.get(HTTPHeaders.CONTENT_TYPE) === HTTPContentTypes.JSON;
  try {
    return await (isJson ? response.json() : response.text());
  } catch {
    return {};
  }
}

function reportFailedRefresh({ url, options }: FailedCall, { status }: HttpResponse) {
  const note = (holdsToken: boolean) => (holdsToken ? 'HAS TOKEN' : 'NO TOKEN');
  const { refreshToken } = JSON.parse(String(options.body));
  const request = {
    headers: { Authorization: note(options.headers?.Authorization !== bearer(null)) },
    body: { refreshToken: note(Boolean(refreshToken)) },
  };
  crashReporter.captureMessage('handleFailedRefreshToken404', { extra: { url, request, status } });
}

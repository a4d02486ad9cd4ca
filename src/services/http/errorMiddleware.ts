/*
 * Recovers from rejected access tokens and gives other failures one shape. Each middleware either
 * settles the call or passes it on through `next`, changed or not.
 */
import { HTTPHeaders, REFRESH_TOKEN_PATH } from './constants';
import { HttpError, isResponse } from './HttpError';
import { readBody } from './parseResponse';
import type { Refresh } from './refresh';
import { bearer } from './requestMiddleware';
import type { ErrorMiddleware, FailedCall } from './types';

/**
 * The refresh uses the same client, so without this check a rejected refresh could start another.
 */
const isRefreshCall = ({ url }: FailedCall) => url.endsWith(REFRESH_TOKEN_PATH);

/** A refresh helps only a request that carried an access token. */
const isTokenRejected = ({ failure, options }: FailedCall) => {
  // A raw response has its HTTP status, while an `HttpError` has the status from the error body.
  const status = isResponse(failure) || failure instanceof HttpError ? failure.status : undefined;
  // A missing header counts as one without a token.
  const sent = options.headers?.[HTTPHeaders.AUTHORIZATION] ?? bearer(null);
  return status === 401 && sent !== bearer(null);
};

/** On a 401, refreshes the tokens and replays the request. */
export const tokenRefresh =
  (refresh: Refresh): ErrorMiddleware =>
  next =>
  async call => {
    if (!isTokenRejected(call) || isRefreshCall(call) || call.refreshFailed) return next(call);
    const { url, options, request, handleResponse } = call;
    try {
      await refresh({ headers: options.headers });
    } catch (failure) {
      // The refresh error replaces the 401, and the flag keeps a later refresh step from trying
      // again.
      return next({ ...call, failure, refreshFailed: true });
    }
    const replay = await request(url, options).catch((error: unknown) => error);
    return isResponse(replay) && replay.ok
      ? handleResponse({ response: replay })
      : next({ ...call, failure: replay });
  };

export const errorMiddleware: ErrorMiddleware = next => async call => {
  const { failure } = call;
  if (failure instanceof HttpError) return next(call);
  // An unreadable body counts as empty, so the caller still gets an `HttpError` with the response.
  const body = isResponse(failure) ? await readBody(failure).catch(() => ({})) : failure;
  return next({ ...call, failure: new HttpError(failure, body) });
};

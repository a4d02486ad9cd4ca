/*
 * Builds the client on the platform's request function and adds the app's own middleware around
 * that of `Http`. The additions run first in each chain.
 */
import { sendRequest } from '@/platform/http';
import type { AsyncStorageProvider } from '@/services/dependencyManager/storage';
import { onVpnDetected } from './callbacks';
import { METHODS, REQUEST_TIMEOUT } from './constants';
import { errorMiddleware, tokenRefresh } from './errorMiddleware';
import { Http } from './Http';
import { languageHeaderMiddleware } from './requestMiddleware';
import type { HttpRequestOptions, RequestFunction, ResponseMiddleware } from './types';

/**
 * Another kind of body is dropped here, so a plain object must have become text earlier in the
 * request chain.
 */
const toPayload = (body: HttpRequestOptions['body']) =>
  typeof body === 'string' || body instanceof FormData ? body : undefined;

const driver: RequestFunction = (url, { method = METHODS.get, headers = {}, body }) =>
  sendRequest(url, { method, headers, body: toPayload(body), timeout: REQUEST_TIMEOUT });

/** The app's client for one API environment. */
export function createHttpService(storageProvider: AsyncStorageProvider, baseUrl: string) {
  const client = new Http({ baseUrl, driver, storageProvider });
  client.applyRequestMiddleware([languageHeaderMiddleware]);
  client.applyResponseMiddleware([vpnBlockingMiddleWare]);
  // The refresh sees the raw failure first, and `errorMiddleware` then turns what is left into an
  // `HttpError`. The refresh step from the constructor comes last and judges by the status in the
  // error body.
  client.applyErrorMiddleware([tokenRefresh(client.refresh), errorMiddleware]);
  return client;
}

/** The response header in which the backend classifies the client's IP address. */
const OUTSIDE_REGION = 'outside-region';

/**
 * Only reports the VPN; the response is still handled as usual.
 */
export const vpnBlockingMiddleWare: ResponseMiddleware = next => result => {
  if (result.response.headers.get(OUTSIDE_REGION) === 'VPN') onVpnDetected();
  return next(result);
};

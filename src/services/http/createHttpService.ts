import { sendRequest } from '@/platform/http';
import type { AsyncStorageProvider } from '@/services/dependencyManager/storage';
import { METHODS } from './constants';
import { errorMiddleware, tokenRefresh } from './errorMiddleware';
import { Http } from './Http';
import { languageHeaderMiddleware } from './requestMiddleware';
import type { HttpRequestOptions, RequestFunction } from './types';
import { vpnBlockingMiddleWare } from './vpn';

const TIMEOUT = 10_000;

const toPayload = (body: HttpRequestOptions['body']) =>
  typeof body === 'string' || body instanceof FormData ? body : undefined;

const driver: RequestFunction = (url, { method = METHODS.get, headers = {}, body }) =>
  sendRequest(url, { method, headers, body: toPayload(body), timeout: TIMEOUT });

/** The app's client for one API environment. */
export function createHttpService(storageProvider: AsyncStorageProvider, baseUrl: string) {
  const client = new Http({ baseUrl, driver, storageProvider });
  client.applyRequestMiddleware([languageHeaderMiddleware]);
  client.applyResponseMiddleware([vpnBlockingMiddleWare]);
  client.applyErrorMiddleware([tokenRefresh(client.refresh), errorMiddleware]);
  return client;
}

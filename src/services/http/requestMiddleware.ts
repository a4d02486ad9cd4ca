/*
 * Provides the steps that turn a caller's options into a request ready to send. A step receives
 * the next one and calls it with a changed copy, leaving the caller's options intact so that a
 * replay can run the chain again. Order matters: the default headers must be in place before
 * jsonPayloadFormatter reads the content type and before applyAuthorizationHeader checks the realm
 * and API key.
 */
import { type AsyncStorageProvider, StorageKeys } from '@/services/dependencyManager/storage';
import { getLanguageHeader } from '@/services/translations/selectedLanguage';
import { HTTPContentTypes, HTTPHeaders, VELK_APP_HEADER } from './constants';
import { isJsonContentType } from './parseResponse';
import type { RequestMiddleware } from './types';

/**
 * The selected language comes last in the spread, so it replaces one given by the caller.
 */
export const languageHeaderMiddleware: RequestMiddleware = next => (url, options) =>
  next(url, {
    ...options,
    headers: { ...options.headers, [HTTPHeaders.ACCEPT_LANGUAGE]: getLanguageHeader() },
  });

export const defaultRequestHeaders =
  (storage: AsyncStorageProvider): RequestMiddleware =>
  next =>
  async (url, options) => {
    const [apiKey, realm] = await Promise.all([
      storage.get(StorageKeys.API_KEY),
      storage.get(StorageKeys.REALM),
    ]);
    // The caller's headers are spread last and override these defaults. The realm below is filled
    // in only if still missing or empty.
    const headers: Record<string, string> = {
      [HTTPHeaders.ACCEPT]: 'application/json, text/plain, */*',
      [HTTPHeaders.CONTENT_TYPE]: HTTPContentTypes.JSON,
      [HTTPHeaders.API_KEY]: apiKey ?? '',
      [HTTPHeaders.APP]: VELK_APP_HEADER,
      ...options.headers,
    };
    if (realm) headers[HTTPHeaders.REALM] ||= realm;
    // `fetch` sets this header itself, because it must include the multipart boundary.
    if (headers[HTTPHeaders.CONTENT_TYPE] === HTTPContentTypes.FORM_DATA) {
      delete headers[HTTPHeaders.CONTENT_TYPE];
    }
    return next(url, { ...options, headers });
  };

export const baseUrlFormatter =
  (baseUrl: string): RequestMiddleware =>
  next =>
  (url, options) =>
    next(url.startsWith('http') ? url : baseUrl + url, options);

export const queryStringFormatter = (): RequestMiddleware => next => (url, options) => {
  if (!options.queryParams) return next(url, options);
  // For example, { a: [1, 2], b: null } gives "a=1&a=2&b=".
  const pairs = Object.entries(options.queryParams).flatMap(([name, value]) =>
    [value].flat().map(item => `${encodeURIComponent(name)}=${encodeURIComponent(item ?? '')}`),
  );
  return next(`${url}?${pairs.join('&')}`, options);
};

export const jsonPayloadFormatter = (): RequestMiddleware => next => (url, options) => {
  const { body, headers } = options;
  // Form data has lost its content type by now, so it is not stringified.
  const isJson = isJsonContentType(headers?.[HTTPHeaders.CONTENT_TYPE]);
  return next(
    url,
    body && typeof body !== 'string' && isJson
      ? { ...options, body: JSON.stringify(body) }
      : options,
  );
};

const REQUIRED_HEADERS = [HTTPHeaders.AUTHORIZATION, HTTPHeaders.REALM, HTTPHeaders.API_KEY];

/**
 * createRefresh compares a sent header with this result, so both must use the same format.
 */
export const bearer = (token: string | null) => `Bearer ${token ?? ''}`;

export const applyAuthorizationHeader =
  (storage: AsyncStorageProvider): RequestMiddleware =>
  next =>
  async (url, { useAuth, ...options }) => {
    if (!useAuth) return next(url, options);
    const authorization = bearer(await storage.get(StorageKeys.AUTH_TOKEN));
    const headers: Record<string, string> = {
      ...options.headers,
      [HTTPHeaders.AUTHORIZATION]: authorization,
    };
    if (!REQUIRED_HEADERS.every(name => headers[name])) {
      throw new Error(`Authorization headers missing. Required: ${REQUIRED_HEADERS.join(', ')}`);
    }
    return next(url, { ...options, headers });
  };

/*
 * Holds the names, paths and limits that the HTTP client and its middleware share.
 */
import type { ValueOf } from '@/utils/valueOf';

export const HTTPHeaders = {
  ACCEPT: 'Accept',
  AUTHORIZATION: 'Authorization',
  DATE: 'Date',
  CONTENT_TYPE: 'Content-Type',
  ACCEPT_LANGUAGE: 'Accept-Language',
  REALM: 'Realm',
  API_KEY: 'x-api-key',
  APP_VERSION: 'x-app-var',
  APP: 'app',
} as const;

export const HTTPContentTypes = {
  JSON: 'application/json',
  FORM_DATA: 'multipart/form-data',
} as const;

export const METHODS = {
  connect: 'CONNECT',
  delete: 'DELETE',
  get: 'GET',
  head: 'HEAD',
  options: 'OPTIONS',
  patch: 'PATCH',
  post: 'POST',
  put: 'PUT',
  trace: 'TRACE',
} as const;
/**
 * Derived from the values above, so a new entry there is accepted as a method at once.
 */
export type Method = ValueOf<typeof METHODS>;

export const VELK_APP_HEADER = 'velk';

/**
 * Builds the refresh URL and also recognises the refresh call when it fails, so both uses must
 * keep sharing it.
 */
export const REFRESH_TOKEN_PATH = '/token/refresh';

/** In milliseconds. */
export const REQUEST_TIMEOUT = 10_000;

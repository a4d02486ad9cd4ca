import type { HttpResponse } from '@/platform/http/types';
import type { Method } from './constants';

type QueryValue = string | number | boolean | null | undefined;

/** An object is sent as JSON, a string unchanged. */
export type RequestBody = string | object | null;

export interface HttpRequestOptions {
  method?: Method;
  headers?: Record<string, string>;
  body?: RequestBody;
  /** Appended in order. A missing value is sent empty, and an array gives one pair per item. */
  queryParams?: Record<string, QueryValue | QueryValue[]>;
  /** Sends the access token. Defaults to true in `get`, `post` and the other method helpers. */
  useAuth?: boolean;
  /** When false, a failure reaches the caller raw: no token refresh and no `HttpError`. */
  useErrorMiddlewares?: boolean;
  /** Called with the final headers, after all middleware has run. */
  onSend?: (headers: Record<string, string>) => void;
}

export interface HttpResult<Data = unknown> {
  response: HttpResponse;
  /** The parsed body for JSON, otherwise a string. */
  parsedData: Data;
}

export interface Tokens {
  authorisationToken: string | null;
  refreshToken?: string | null;
}

export type RequestFunction = (url: string, options: HttpRequestOptions) => Promise<HttpResponse>;
export type ResponseFunction = (
  result: Pick<HttpResult, 'response'> & Partial<HttpResult>,
) => Promise<HttpResult>;

/** A failed request, with everything needed to replay it. */
export interface FailedCall {
  /** The response if there was one, otherwise what was thrown. */
  failure: unknown;
  url: string;
  /** The caller's options (a replay runs all middleware again) plus the Authorization sent. */
  options: HttpRequestOptions;
  request: RequestFunction;
  handleResponse: ResponseFunction;
  /** Keeps later middleware from attempting another refresh. */
  refreshFailed?: boolean;
}
export type ErrorFunction = (call: FailedCall) => Promise<HttpResult>;

export type Middleware<Step> = (next: Step) => Step;
export type RequestMiddleware = Middleware<RequestFunction>;
export type ResponseMiddleware = Middleware<ResponseFunction>;
export type ErrorMiddleware = Middleware<ErrorFunction>;

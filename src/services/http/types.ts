import type { HttpResponse } from '@/platform/http/types';
import type { Method } from './constants';

type QueryValue = string | number | boolean | null | undefined;

/** A record is sent as JSON, a text unchanged. */
export type RequestBody = string | object | null;

export interface HttpRequestOptions {
  method?: Method;
  headers?: Record<string, string>;
  body?: RequestBody;
  /** Appended in this order, absent values as empty texts. A list gives one pair for each value. */
  queryParams?: Record<string, QueryValue | QueryValue[]>;
  /** Whether the access token is sent; the functions named after methods send it by default. */
  useAuth?: boolean;
  /** When false, a failure reaches the caller as it is: no refreshed token, no `HttpError`. */
  useErrorMiddlewares?: boolean;
  /** Called with the final headers, after all middleware has run. */
  onSend?: (headers: Record<string, string>) => void;
}

export interface HttpResult<Data = unknown> {
  response: HttpResponse;
  /** The body: a value when it is JSON, else a text. */
  parsedData: Data;
}

export interface Tokens {
  authorisationToken: string | null;
  refreshToken?: string | null;
}

export type RequestFunction = (url: string, options: HttpRequestOptions) => Promise<HttpResponse>;
export type ResponseFunction = (
  answer: Pick<HttpResult, 'response'> & Partial<HttpResult>,
) => Promise<HttpResult>;

/** A call that has failed, and all it takes to make it again. */
export interface FailedCall {
  /** The answer when there was one, else what was thrown. */
  failure: unknown;
  url: string;
  /** The caller's own, as all middleware runs again, and the Authorization header that was sent. */
  options: HttpRequestOptions;
  request: RequestFunction;
  handleResponse: ResponseFunction;
  /** New tokens were refused, so there is no use in asking for them again. */
  refreshFailed?: boolean;
}
export type ErrorFunction = (call: FailedCall) => Promise<HttpResult>;

/** Wraps the next function of its chain in one of the same kind. */
export type Middleware<Step> = (next: Step) => Step;
export type RequestMiddleware = Middleware<RequestFunction>;
export type ResponseMiddleware = Middleware<ResponseFunction>;
export type ErrorMiddleware = Middleware<ErrorFunction>;

/*
 * Sends requests through three chains of middleware: one prepares the request, one handles a good
 * response and one handles a failure. The method helpers all end in `fetch`, which hands over to
 * `execute`; that runs the request chain and picks one of the other two by the outcome. Each
 * `apply` method wraps the chain built so far, so the constructor's middleware stays closest to
 * the driver or to the final handler. The failure chain receives the request and response chains
 * as well, which lets a middleware replay the call.
 */
import type { AsyncStorageProvider } from '@/services/dependencyManager/storage';
import { HTTPHeaders, METHODS, type Method, REFRESH_TOKEN_PATH } from './constants';
import { tokenRefresh } from './errorMiddleware';
import { isResponse } from './HttpError';
import { parseResponse } from './parseResponse';
import { createRefresh, type Refresh } from './refresh';
import {
  applyAuthorizationHeader,
  baseUrlFormatter,
  defaultRequestHeaders,
  jsonPayloadFormatter,
  queryStringFormatter,
} from './requestMiddleware';
import type {
  ErrorFunction,
  ErrorMiddleware,
  HttpRequestOptions,
  HttpResult,
  Middleware,
  RequestBody,
  RequestFunction,
  RequestMiddleware,
  ResponseFunction,
  ResponseMiddleware,
} from './types';

interface HttpConfig {
  baseUrl: string;
  driver: RequestFunction;
  storageProvider: AsyncStorageProvider;
}

/** The first middleware is the outermost, so it runs first. */
const compose = <Step>(middlewares: Middleware<Step>[], chain: Step) =>
  middlewares.reduceRight((next, middleware) => middleware(next), chain);

/** The backend client. Middleware added later runs before the existing middleware. */
export class Http {
  readonly baseUrl: string;
  /** Refreshes the tokens; concurrent callers share one request. */
  readonly refresh: Refresh;

  private request: RequestFunction;
  private handleResponse: ResponseFunction = async ({ response, parsedData }) => ({
    response,
    parsedData,
  });
  /**
   * The end of the failure chain: whatever the middleware has not recovered from is rejected to
   * the caller.
   */
  private handleError: ErrorFunction = ({ failure }) => Promise.reject(failure);

  constructor({ baseUrl, driver, storageProvider }: HttpConfig) {
    this.baseUrl = baseUrl;
    // The innermost step. `onSend` sees the headers here after the request middleware has run,
    // just before the driver gets them.
    this.request = (url, options) => {
      options.onSend?.(options.headers ?? {});
      return driver(url, options);
    };
    // The refresh goes through this same client, but by `fetch`, so it does not ask for the access
    // token by default. The arrow function looks up the chains only when a refresh happens, so
    // middleware added after construction applies to it too.
    this.refresh = createRefresh(storageProvider, baseUrl + REFRESH_TOKEN_PATH, (url, options) =>
      this.fetch(url, { method: METHODS.post, ...options }),
    );
    this.applyRequestMiddleware([
      defaultRequestHeaders(storageProvider),
      baseUrlFormatter(baseUrl),
      queryStringFormatter(),
      jsonPayloadFormatter(),
      applyAuthorizationHeader(storageProvider),
    ]);
    this.applyResponseMiddleware([parseResponse]);
    this.applyErrorMiddleware([tokenRefresh(this.refresh)]);
  }

  /**
   * After lists [a, b] and then [c], the order is c, a, b, and then the driver.
   */
  applyRequestMiddleware(list: RequestMiddleware[]) {
    this.request = compose(list, this.request);
  }

  applyResponseMiddleware(list: ResponseMiddleware[]) {
    this.handleResponse = compose(list, this.handleResponse);
  }

  applyErrorMiddleware(list: ErrorMiddleware[]) {
    this.handleError = compose(list, this.handleError);
  }

  /** The method helpers send the access token unless the caller opts out. */
  getRequestOptions(options: HttpRequestOptions): HttpRequestOptions {
    // The caller's options come last, so `useAuth: false` wins over the default.
    return { useAuth: true, ...options };
  }

  get<Data = unknown>(url: string, options?: HttpRequestOptions) {
    return this.fetch<Data>(url, this.getRequestOptions({ method: METHODS.get, ...options }));
  }

  post<Data = unknown>(url: string, body?: RequestBody, options?: HttpRequestOptions) {
    return this.send<Data>(METHODS.post, url, body, options);
  }

  put<Data = unknown>(url: string, body?: RequestBody, options?: HttpRequestOptions) {
    return this.send<Data>(METHODS.put, url, body, options);
  }

  patch<Data = unknown>(url: string, body?: RequestBody, options?: HttpRequestOptions) {
    return this.send<Data>(METHODS.patch, url, body, options);
  }

  delete<Data = unknown>(url: string, body?: RequestBody, options?: HttpRequestOptions) {
    return this.send<Data>(METHODS.delete, url, body, options);
  }

  /** Unlike the method helpers, this sends no access token unless `useAuth` is set. */
  fetch<Data = unknown>(url: string, options: HttpRequestOptions = {}) {
    // The body is unchecked here; API clients validate it with `parseBody`.
    return this.execute(url, options) as Promise<HttpResult<Data>>;
  }

  private async execute(url: string, options: HttpRequestOptions) {
    let { headers } = options;
    const call: HttpRequestOptions = {
      ...options,
      // Notes the authorization header that was really sent, which middleware may have added and
      // `options` therefore lacks. The failure chain needs it to tell whether a token was
      // rejected. Only this header is added to the caller's own; a replay passes through the
      // request chain again for the others.
      onSend(sent) {
        options.onSend?.(sent);
        const authorization = sent[HTTPHeaders.AUTHORIZATION];
        if (authorization)
          headers = { ...options.headers, [HTTPHeaders.AUTHORIZATION]: authorization };
      },
    };
    // A rejection becomes an ordinary value, so that a lost connection and a response with an
    // error status take the same path below.
    const outcome: unknown = await this.request(url, call).catch((failure: unknown) => failure);
    // An error thrown while a good response is handled goes straight to the caller and does not
    // enter the failure chain.
    if (isResponse(outcome) && outcome.ok) return this.handleResponse({ response: outcome });
    // A caller that opts out gets the raw outcome: the response itself or whatever was thrown, not
    // an `HttpError`.
    if (options.useErrorMiddlewares === false) throw outcome;
    return this.handleError({
      failure: outcome,
      url,
      options: { ...call, headers },
      request: this.request,
      handleResponse: this.handleResponse,
    });
  }

  private send<Data>(
    method: Method,
    url: string,
    body?: RequestBody,
    options?: HttpRequestOptions,
  ) {
    // The body comes after the options, so the `body` argument replaces one given in `options`,
    // even when it is undefined.
    return this.fetch<Data>(url, this.getRequestOptions({ method, ...options, body }));
  }
}

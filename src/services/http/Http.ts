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

/** The first of the list is the outermost, so it runs first. */
const wrap = <Step>(middlewares: Middleware<Step>[], chain: Step) =>
  middlewares.reduceRight((next, middleware) => middleware(next), chain);

/** The client of the backend. Middleware that is added later runs before what is there. */
export class Http {
  readonly baseUrl: string;
  /** Renews the tokens, once for all who ask meanwhile. */
  readonly refresh: Refresh;

  private request: RequestFunction;
  private handleResponse: ResponseFunction = async ({ response, parsedData }) => ({
    response,
    parsedData,
  });
  private handleError: ErrorFunction = ({ failure }) => Promise.reject(failure);

  constructor({ baseUrl, driver, storageProvider }: HttpConfig) {
    this.baseUrl = baseUrl;
    this.request = (url, options) => {
      options.onSend?.(options.headers ?? {});
      return driver(url, options);
    };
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

  applyRequestMiddleware(list: RequestMiddleware[]) {
    this.request = wrap(list, this.request);
  }

  applyResponseMiddleware(list: ResponseMiddleware[]) {
    this.handleResponse = wrap(list, this.handleResponse);
  }

  applyErrorMiddleware(list: ErrorMiddleware[]) {
    this.handleError = wrap(list, this.handleError);
  }

  get<Data = unknown>(url: string, options?: HttpRequestOptions) {
    return this.fetch<Data>(url, { method: METHODS.get, useAuth: true, ...options });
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

  /** Sends a request with these options only: without the access token unless they ask for it. */
  fetch<Data = unknown>(url: string, options: HttpRequestOptions = {}) {
    // The caller knows what its endpoint answers.
    return this.exchange(url, options) as Promise<HttpResult<Data>>;
  }

  private async exchange(url: string, options: HttpRequestOptions) {
    let { headers } = options;
    const call: HttpRequestOptions = {
      ...options,
      onSend(sent) {
        options.onSend?.(sent);
        const authorization = sent[HTTPHeaders.AUTHORIZATION];
        if (authorization)
          headers = { ...options.headers, [HTTPHeaders.AUTHORIZATION]: authorization };
      },
    };
    const answer: unknown = await this.request(url, call).catch((failure: unknown) => failure);
    if (isResponse(answer) && answer.ok) return this.handleResponse({ response: answer });
    if (options.useErrorMiddlewares === false) throw answer;
    return this.handleError({
      failure: answer,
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
    return this.fetch<Data>(url, { method, useAuth: true, ...options, body });
  }
}

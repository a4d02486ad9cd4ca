import { type AsyncStorageProvider, StorageKeys } from '../dependencyManager/storage';
import {
  HTTPContentTypes,
  HTTPHeaders,
  METHODS,
  type Method,
  REFRESH_TOKEN_PATH,
} from './constants';
import { tokenRefresh } from './errorMiddleware';
import { isResponse } from './HttpError';
import { parseResponse } from './parseResponse';
import {
  applyAuthorizationHeader,
  baseUrlFormatter,
  bearer,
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

interface Tokens {
  authorisationToken: string | null;
  refreshToken?: string | null;
}

type RefreshOptions = Pick<HttpRequestOptions, 'headers' | 'useErrorMiddlewares'>;

/** The first of the list is the outermost, so it runs first. */
const wrap = <Step>(middlewares: Middleware<Step>[], chain: Step) =>
  middlewares.reduceRight((next, middleware) => middleware(next), chain);

/** The client of the backend. Middleware that is added later runs before what is there. */
export class Http {
  readonly baseUrl: string;
  private readonly driver: RequestFunction;
  private readonly storage: AsyncStorageProvider;

  private request: RequestFunction;
  private handleResponse: ResponseFunction = async ({ response, parsedData }) => ({
    response,
    parsedData,
  });
  private handleError: ErrorFunction = ({ failure }) => Promise.reject(failure);

  /** What each call in flight is repeated with. */
  private readonly optionsHistory = new Map<string, HttpRequestOptions>();
  private lastRequestId = 0;

  private refreshRequest: Promise<HttpResult<Tokens>> | undefined;
  private refreshCount = 0;

  constructor({ baseUrl, driver, storageProvider }: HttpConfig) {
    this.baseUrl = baseUrl;
    this.driver = driver;
    this.storage = storageProvider;
    this.request = driver;
    this.applyRequestMiddleware([
      defaultRequestHeaders(storageProvider),
      baseUrlFormatter(baseUrl),
      queryStringFormatter(),
      jsonPayloadFormatter(),
      applyAuthorizationHeader(storageProvider, (id, sent) => this.recordToken(id, sent)),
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
    return this.fetch<Data>(url, { method: METHODS.get, ...this.getRequestOptions(options) });
  }

  post<Data = unknown>(
    url: string,
    body?: HttpRequestOptions['body'],
    options?: HttpRequestOptions,
  ) {
    return this.send<Data>(METHODS.post, url, body, options);
  }

  put<Data = unknown>(
    url: string,
    body?: HttpRequestOptions['body'],
    options?: HttpRequestOptions,
  ) {
    return this.send<Data>(METHODS.put, url, body, options);
  }

  patch<Data = unknown>(
    url: string,
    body?: HttpRequestOptions['body'],
    options?: HttpRequestOptions,
  ) {
    return this.send<Data>(METHODS.patch, url, body, options);
  }

  delete<Data = unknown>(
    url: string,
    body?: HttpRequestOptions['body'],
    options?: HttpRequestOptions,
  ) {
    return this.send<Data>(METHODS.delete, url, body, options);
  }

  getRequestOptions(options?: HttpRequestOptions): HttpRequestOptions {
    return { useAuth: true, ...options };
  }

  /** Sends a request with these options only: without the access token unless they ask for it. */
  fetch<Data = unknown>(url: string, options: HttpRequestOptions = {}) {
    const clientRequestId = String(++this.lastRequestId);
    const call = { ...options, clientRequestId };
    this.optionsHistory.set(clientRequestId, call);
    const result = this.exchange(url, call).finally(() =>
      this.optionsHistory.delete(clientRequestId),
    );
    // The caller knows what its endpoint answers.
    return result as Promise<HttpResult<Data>>;
  }

  /**
   * Renews the tokens. Those who ask while a refresh is under way share it, and a request that was
   * sent with an older token than the stored one needs none.
   */
  refresh = async (options?: RefreshOptions): Promise<{ parsedData: Tokens }> => {
    const sentWith = options?.headers?.[HTTPHeaders.AUTHORIZATION];
    while (!this.refreshRequest) {
      const count = this.refreshCount;
      const tokens = await this.readTokens();
      // Another refresh came while the device was reading: these may be the tokens before it.
      if (count !== this.refreshCount) continue;
      if (sentWith && sentWith !== bearer(tokens.authorisationToken)) return { parsedData: tokens };
      this.refreshCount++;
      this.refreshRequest = this.requestTokens(tokens, options).finally(() => {
        this.refreshRequest = undefined;
      });
    }
    return this.refreshRequest;
  };

  private async exchange(url: string, call: HttpRequestOptions & { clientRequestId: string }) {
    const request = call.middlewares ? wrap(call.middlewares, this.driver) : this.request;
    const answer: unknown = await request(url, call).catch((failure: unknown) => failure);
    if (isResponse(answer) && answer.ok) return this.handleResponse({ response: answer });
    if (call.useErrorMiddlewares === false) throw answer;
    return this.handleError({
      failure: answer,
      url,
      options: this.optionsHistory.get(call.clientRequestId) ?? call,
      request,
      handleResponse: this.handleResponse,
    });
  }

  /** A repeated call runs through all middleware again, so the caller's own options are kept. */
  private recordToken(id: string, sent: HttpRequestOptions) {
    const call = this.optionsHistory.get(id);
    const token = sent.headers?.[HTTPHeaders.AUTHORIZATION] ?? '';
    const headers = { ...call?.headers, [HTTPHeaders.AUTHORIZATION]: token };
    this.optionsHistory.set(id, { ...call, headers });
  }

  private send<Data>(
    method: Method,
    url: string,
    body: HttpRequestOptions['body'],
    options?: HttpRequestOptions,
  ) {
    return this.fetch<Data>(url, { method, ...this.getRequestOptions(options), body });
  }

  private async readTokens(): Promise<Tokens> {
    const [authorisationToken, refreshToken] = await Promise.all([
      this.storage.get(StorageKeys.AUTH_TOKEN),
      this.storage.get(StorageKeys.REFRESH_TOKEN),
    ]);
    return { authorisationToken, refreshToken };
  }

  private async requestTokens(old: Tokens, options?: RefreshOptions) {
    const middlewares = [defaultRequestHeaders(this.storage), baseUrlFormatter(this.baseUrl)];
    const result = await this.fetch<Tokens>(this.baseUrl + REFRESH_TOKEN_PATH, {
      ...(options ?? { middlewares }),
      method: METHODS.post,
      headers: {
        ...options?.headers,
        [HTTPHeaders.CONTENT_TYPE]: HTTPContentTypes.JSON,
        [HTTPHeaders.AUTHORIZATION]: bearer(old.authorisationToken),
      },
      body: JSON.stringify({ refreshToken: old.refreshToken }),
    });
    // Who has signed out or in meanwhile keeps what that has stored.
    const isCurrent = (await this.storage.get(StorageKeys.REFRESH_TOKEN)) === old.refreshToken;
    if (isCurrent) await this.storeTokens(result.parsedData);
    return result;
  }

  private async storeTokens({ authorisationToken, refreshToken }: Tokens) {
    await this.storage.set(StorageKeys.AUTH_TOKEN, authorisationToken ?? '');
    if (refreshToken) await this.storage.set(StorageKeys.REFRESH_TOKEN, refreshToken);
  }
}

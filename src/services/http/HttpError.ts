import type { HttpResponse } from '@/platform/http/types';

/** What a failed call rejects with. The members of the error's body are members of this too. */
export class HttpError extends Error {
  status?: number;
  code?: string;
  messages?: string[];

  constructor(
    /** The failed answer, or what was thrown when there was none. */
    readonly response: unknown,
    readonly parsedData: unknown,
  ) {
    super(response instanceof Error ? response.message : '');
    this.name = 'HttpError';
    if (typeof parsedData === 'object') Object.assign(this, parsedData);
  }
}

export const isResponse = (failure: unknown): failure is HttpResponse =>
  typeof failure === 'object' && failure !== null && 'ok' in failure;

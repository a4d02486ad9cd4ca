import type { HttpResponse } from '@/platform/http/types';
import * as s from '@/utils/schema';

const errorBodySchema = s.object({
  status: s.optional(s.number),
  code: s.optional(s.string),
  message: s.optional(s.string),
  messages: s.optional(s.array(s.string)),
});

/** A failed request. The fields of the error body are copied onto it. */
export class HttpError extends Error {
  status?: number;
  code?: string;
  messages?: string[];

  constructor(
    /** The failed response, or what was thrown when there was none. */
    readonly response: unknown,
    readonly parsedData: unknown,
  ) {
    super(response instanceof Error ? response.message : '');
    this.name = 'HttpError';
    // The last argument keeps a body field from replacing the real response.
    Object.assign(this, s.tryParse(errorBodySchema, parsedData), { response, parsedData });
  }
}

export const isResponse = (failure: unknown): failure is HttpResponse =>
  typeof failure === 'object' && failure !== null && 'ok' in failure;

/** Whether the request may succeed later: nothing says that the backend refuses it. */
export function isTemporary(error: unknown) {
  if (!(error instanceof HttpError)) return false;
  const { response } = error;
  return !isResponse(response) || [408, 429].includes(response.status) || response.status >= 500;
}

/**
 * Whether the backend has nothing under this URL, or not yet, which no user should take for a broken
 * connection. Accepts any object with the failed response; a status in its body means something else.
 */
export function isNotFound(failure: unknown) {
  const { response }: { response?: unknown } = Object(failure);
  return isResponse(response) && response.status === 404;
}

/** A proxy responds with these when the server behind it does not. */
export const isGatewayError = (status: number) => status >= 502 && status <= 504;

/** Whether the backend gave no response: at most, a proxy in front of it did. */
export function isUnreachable(error: unknown) {
  if (!(error instanceof HttpError)) return false;
  const { response } = error;
  return !isResponse(response) || isGatewayError(response.status);
}

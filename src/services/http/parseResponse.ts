import type { HttpResponse } from '@/platform/http/types';
import { HTTPHeaders } from './constants';
import { HttpError } from './HttpError';
import type { ResponseMiddleware } from './types';

/** Also for a type with parameters, such as the charset, and for one like "application/problem+json". */
export const isJsonContentType = (value?: string | null) =>
  /^application\/([^;]+\+)?json/i.test(value ?? '');

const isJson = ({ headers }: HttpResponse) =>
  isJsonContentType(headers.get(HTTPHeaders.CONTENT_TYPE));

/** Returns the body as its type says: parsed JSON or text. */
export async function readBody(response: HttpResponse): Promise<unknown> {
  const text = await response.text();
  // The response to a deletion, for example, is typed as JSON and has no body.
  return text !== '' && isJson(response) ? JSON.parse(text) : text;
}

export const parseResponse: ResponseMiddleware =
  next =>
  async ({ response }) => {
    const parsedData = await readBody(response);
    // A captive portal responds to every request with 200 and a web page, also to a deletion.
    if (!isJson(response) && /^\s*</.test(String(parsedData))) {
      throw new HttpError(new Error('The response is not from the backend'), undefined);
    }
    return next({ response, parsedData });
  };

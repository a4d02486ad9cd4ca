import { HTTPContentTypes, HTTPHeaders } from './constants';
import type { ResponseMiddleware } from './types';

/** Ignores parameters such as the charset. */
export const isJsonContentType = (value?: string | null) =>
  value?.slice(0, HTTPContentTypes.JSON.length).toLowerCase() === HTTPContentTypes.JSON;

export const parseResponse: ResponseMiddleware = next => async result => {
  const { response } = result;
  const isJson = isJsonContentType(response.headers.get(HTTPHeaders.CONTENT_TYPE));
  if (isJson) return next({ response, parsedData: await response.json() });
  const parsedData = await response.text();
  // A captive portal responds to every request with 200 and a web page, also to a deletion.
  if (/^\s*</.test(parsedData)) throw new Error('The response is not from the backend');
  return next({ response, parsedData });
};

import { HTTPContentTypes, HTTPHeaders } from './constants';
import type { ResponseMiddleware } from './types';

/** Ignores parameters such as the charset. */
export const isJsonContentType = (value?: string | null) =>
  value?.slice(0, HTTPContentTypes.JSON.length).toLowerCase() === HTTPContentTypes.JSON;

export const parseResponse: ResponseMiddleware = next => async result => {
  const { response } = result;
  const isJson = isJsonContentType(response.headers.get(HTTPHeaders.CONTENT_TYPE));
  return next({ response, parsedData: await (isJson ? response.json() : response.text()) });
};

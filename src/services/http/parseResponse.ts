import { HTTPContentTypes, HTTPHeaders } from './constants';
import type { ResponseMiddleware } from './types';

/** Whether a content type is JSON, whatever parameters follow. */
export const isJsonContentType = (value?: string | null) =>
  value?.slice(0, HTTPContentTypes.JSON.length).toLowerCase() === HTTPContentTypes.JSON;

export const parseResponse: ResponseMiddleware = next => async answer => {
  const { response } = answer;
  const isJson = isJsonContentType(response.headers.get(HTTPHeaders.CONTENT_TYPE));
  return next({ response, parsedData: await (isJson ? response.json() : response.text()) });
};

import type { ApiEnvironment, apiConfig } from '@/config/api';

export const defaultApiVersion = 'v2';

const LABEL = '[a-z\\d]+(?:-+[a-z\\d]+)*';
const FULL_URL = new RegExp(
  [
    '^(?:https?://)?',
    `(?:(?:${LABEL}\\.)+[a-z]{2,}|\\d{1,3}(?:\\.\\d{1,3}){3})`,
    '(?::\\d+)?',
    '(?:/[-a-z\\d%_.~+]*)*',
    '(?:\\?[-a-z\\d%_.~+;&=]*)?',
    '(?:#[-a-z\\d_]*)?$',
  ].join(''),
  'i',
);

/** Builds the URL of a path in an API environment; a full URL is kept as it is. */
export function createURL(
  config: typeof apiConfig,
  environment: ApiEnvironment,
  version: string,
  path: string,
  query?: Record<string, string | number | boolean>,
) {
  const url = FULL_URL.test(path) ? path : `${config.url[environment]}/${version}${path}`;
  if (!query) return url;
  const pairs = Object.entries(query).map(
    ([name, value]) => `${encodeURIComponent(name)}=${value}`,
  );
  return `${url}?${pairs.join('&')}`;
}

/** Returns the same URL in another API version, such as "v4". */
export const replaceApiVersion = (url: string, version: string) =>
  version ? url.replace(/\/v\d/, `/${version}`) : url;

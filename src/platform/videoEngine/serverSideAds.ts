import { appendQuery } from '@/utils/appendQuery';
import type { AdTagParameters } from './types';

/** Ad servers take strings only; other values are dropped. */
export function toStringParameters(parameters: AdTagParameters = {}): Record<string, string> {
  return Object.fromEntries(
    Object.entries(parameters)
      .filter(([, value]) => ['string', 'number', 'boolean'].includes(typeof value))
      .map(([key, value]) => [key, String(value)]),
  );
}

/** Without the ad SDK, a stitched stream takes its ad tag parameters in the query string. */
export function withAdTagParameters(uri: string, parameters?: AdTagParameters) {
  const query = Object.entries(toStringParameters(parameters))
    .map(pair => pair.map(encodeURIComponent).join('='))
    .join('&');
  return query ? appendQuery(uri, query) : uri;
}

const PARAM_SEPARATOR = '&';

/** Builds a query string, which is empty when no property has a value. */
export function getParams(params: object) {
  const pairs = Object.entries(params)
    .filter(([, value]) => value != null && typeof value !== 'function')
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`);
  return pairs.length > 0 ? `?${pairs.join(PARAM_SEPARATOR)}` : '';
}

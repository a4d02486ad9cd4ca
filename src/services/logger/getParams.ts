const PARAM_SEPARATOR = '&';

/** The record as the query of an address; empty when no member says anything. */
export function getParams(record: object) {
  const members = Object.entries(record)
    .filter(([, value]) => value != null && typeof value !== 'function')
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`);
  return members.length > 0 ? `?${members.join(PARAM_SEPARATOR)}` : '';
}

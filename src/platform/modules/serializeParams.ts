type Params = Record<string, string | number>;

/** Turns the parameters of an event that the vendor's SDK would not accept into JSON text. */
export function serializeParams(params: Record<string, unknown>, acceptedTypes: string[]) {
  const result: Params = {};
  for (const [name, value] of Object.entries(params)) {
    if (value === undefined || value === null) continue;
    result[name] = acceptedTypes.includes(typeof value)
      ? (value as Params[string])
      : JSON.stringify(value);
  }
  return result;
}

import { startupConfig } from './device';

/**
 * Returns the values that the query string overrides, as in `?build.KOCHAVA_ENABLED=true`.
 * Only a development build in a browser has any.
 */
export function getOverrides<Values extends object>(group: 'build' | 'lab', defaults: Values) {
  const overrides: Partial<Values> = {};
  for (const [key, defaultValue] of Object.entries(defaults)) {
    const value = startupConfig.query?.get(`${group}.${key}`);
    if (value && typeof defaultValue === 'string') Object.assign(overrides, { [key]: value });
    if (typeof defaultValue === 'boolean' && (value === 'true' || value === 'false')) {
      Object.assign(overrides, { [key]: value === 'true' });
    }
  }
  return overrides;
}

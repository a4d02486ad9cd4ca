const API_URL = /^\/([^/]+)\/api\/(v\d+)(\/.*)?$/;

/** Splits a URL such as /production/api/v2/texts; a path outside the API is returned whole. */
export function parseApiUrl(url: string) {
  const pathname = decodeURI(new URL(url, 'http://backend').pathname);
  const [, environment, version, path] = API_URL.exec(pathname) ?? [];
  return { environment, version, path: version ? (path ?? '/') : pathname };
}

const API_ADDRESS = /^\/([^/]+)\/api\/(v\d+)(\/.*)?$/;

/** The API's own path of an address such as /production/api/v2/texts; other paths stay whole. */
export function apiPath(url: string) {
  const pathname = decodeURI(new URL(url, 'http://backend').pathname);
  const [, environment, version, path] = API_ADDRESS.exec(pathname) ?? [];
  return { environment, version, path: version ? (path ?? '/') : pathname };
}

/** Returns the same URL in another API version, such as "v4". */
export const replaceApiVersion = (url: string, version: string) =>
  version ? url.replace(/\/v\d/, `/${version}`) : url;

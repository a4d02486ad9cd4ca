/** The same address in another version of the API, such as "v4". */
export const replaceApiVersion = (url: string, version: string) =>
  version ? url.replace(/\/v\d/, `/${version}`) : url;

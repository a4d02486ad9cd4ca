/** Cuts each URL in a text down to its host and path, because stream URLs carry access tokens. */
export const stripUrlQueries = (text: string) =>
  text.replace(/(https?:\/\/[^\s"?#]+)[?#][^\s"\\]*/gi, '$1');

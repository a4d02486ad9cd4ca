/** Adds parameters to a URL that may already have some. */
export const appendQuery = (url: string, query: string) =>
  `${url}${url.includes('?') ? '&' : '?'}${query}`;

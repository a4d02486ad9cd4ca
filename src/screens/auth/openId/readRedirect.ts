/** The values of each query parameter; null stands for a name without "=". */
type Query = Map<string, (string | null)[]>;

function decode(text: string) {
  try {
    return decodeURIComponent(text.replaceAll('+', ' '));
  } catch {
    return text;
  }
}

// `URLSearchParams` cannot tell "code" from "code=".
function parseQuery(url: string): Query {
  const query: Query = new Map();
  for (const pair of /^[^?#]*\?([^#]*)/.exec(url)?.[1]?.split('&') ?? []) {
    const [encodedName = '', ...rest] = pair.split('=');
    const name = decode(encodedName);
    query.set(name, [...(query.get(name) ?? []), rest.length > 0 ? decode(rest.join('=')) : null]);
  }
  return query;
}

function getSingle(query: Query, name: string) {
  const [value, ...others] = query.get(name) ?? [];
  return others.length === 0 ? (value ?? undefined) : undefined;
}

/** The origin and path. Web views lower-case the host and may add a trailing slash. */
const getEndpoint = (url: string) =>
  url
    .replace(/[?#].*/, '')
    .replace(/^[^/]*\/\/[^/]*/, origin => origin.toLowerCase())
    .replace(/\/$/, '');

const isSecret = (name: string) => /^(code|state)$|token/i.test(name);

interface Redirect {
  code?: string;
  /** A log record without secrets. */
  error?: { message: string; stackTrace: string };
}

/**
 * Reads the outcome of a sign-in from a page's URL. A code counts only if it comes with the `state`
 * of the authorisation link. The server may move the page of the `redirect_uri`, so that page is
 * checked only where there is no `state`.
 */
export function readRedirect(url: string, authorisationLink: string): Redirect {
  const query = parseQuery(url);
  if (query.has('error') || query.has('error_description')) {
    const read = (name: string) => query.get(name)?.join() ?? '';
    const names = [...query.keys()].filter(name => !isSecret(name));
    return {
      error: {
        message: `OpenIdLoginError: ${read('error')} ${read('error_description')}`,
        stackTrace: JSON.stringify(Object.fromEntries(names.map(name => [name, read(name)]))),
      },
    };
  }

  const request = parseQuery(authorisationLink);
  const redirectUri = getSingle(request, 'redirect_uri');
  const state = getSingle(request, 'state');
  const isResponse = state
    ? getSingle(query, 'state') === state
    : !redirectUri || getEndpoint(url) === getEndpoint(redirectUri);
  return isResponse ? { code: getSingle(query, 'code') } : {};
}

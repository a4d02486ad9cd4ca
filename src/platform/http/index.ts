import type { SendRequest } from './types';

export const sendRequest: SendRequest = async (url, { timeout, ...request }) => {
  const giveUp = new AbortController();
  const timer = setTimeout(() => giveUp.abort(), timeout);
  try {
    const response = await fetch(url, { ...request, signal: giveUp.signal });
    // Read here, so that a body that stalls is given up in time too.
    const text = await response.text();
    return {
      ok: response.ok,
      status: response.status,
      url: response.url,
      headers: response.headers,
      text: async () => text,
      json: async () => JSON.parse(text),
    };
  } finally {
    clearTimeout(timer);
  }
};

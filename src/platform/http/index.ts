/*
 * Sends a request with fetch and resolves once the whole body is in memory, so the result's body
 * can be read repeatedly.
 */
import type { SendRequest } from './types';

export const sendRequest: SendRequest = async (url, { timeout, ...request }) => {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeout);
  try {
    const response = await fetch(url, { ...request, signal: controller.signal });
    // The body is read here so that the timeout covers it too.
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
    // Also runs after a failure, so no timer outlives its request.
    clearTimeout(timer);
  }
};

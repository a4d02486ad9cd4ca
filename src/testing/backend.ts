import { settings } from '@/config/settings';

interface Answer {
  status?: number;
  headers?: Record<string, string>;
  body?: unknown;
  delayMs?: number;
  /** How many requests get it; all of them when it is left out. */
  times?: number;
}

interface SeenRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  status?: number;
}

async function call(method: string, path: string, body?: object) {
  const { origin } = new URL(settings.api.url.production);
  const headers = { 'Content-Type': 'application/json' };
  const response = await fetch(`${origin}${path}`, { method, headers, body: JSON.stringify(body) });
  if (!response.ok) throw new Error(`${method} ${path}: ${await response.text()}`);
  return response.json();
}

/** The hand of a test on its local backend. */
export const backend = {
  /** Answers the next matching requests in the backend's place. */
  override: (method: string, path: string, answer: Answer) =>
    call('POST', '/__dev/rules', { method, path, ...answer }),
  /** What the app has asked for since the test began. */
  requests: (): Promise<SeenRequest[]> => call('GET', '/__dev/requests'),
  clearRequests: () => call('DELETE', '/__dev/requests'),
  /** What the app has written to the remote log. */
  logs: (): Promise<unknown[]> => call('GET', '/__dev/logs'),
  publish: (channel: string, message: unknown) =>
    call('POST', '/__dev/publish', { channel, message }),
  reset: () => call('POST', '/__dev/reset'),
};

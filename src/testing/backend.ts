import { settings } from '@/config/settings';

interface ResponseOverride {
  status?: number;
  headers?: Record<string, string>;
  body?: unknown;
  delayMs?: number;
  /** How many requests the override applies to; all of them by default. */
  times?: number;
}

interface RecordedRequest {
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

/** Controls this Jest worker's local backend. */
export const backend = {
  /** Overrides the response to the next matching requests. */
  override: (method: string, path: string, response: ResponseOverride) =>
    call('POST', '/__dev/rules', { method, path, ...response }),
  /** The requests since the last `reset` or `clearRequests`. */
  requests: (): Promise<RecordedRequest[]> => call('GET', '/__dev/requests'),
  requestsTo: async (pathEnd: string): Promise<RecordedRequest[]> =>
    (await backend.requests()).filter(({ path }) => path.endsWith(pathEnd)),
  /** Concurrent requests can arrive in any order, and would then take each other's overrides. */
  async waitForArrival(pathEnd: string, count: number) {
    while ((await backend.requestsTo(pathEnd)).length < count);
  },
  clearRequests: () => call('DELETE', '/__dev/requests'),
  /** The entries that the app has sent to the remote log. */
  logs: (): Promise<unknown[]> => call('GET', '/__dev/logs'),
  publish: (channel: string, message: unknown) =>
    call('POST', '/__dev/publish', { channel, message }),
  /** Advances the match simulator at once. */
  playMinutes: (skipMinutes: number) => call('POST', '/__dev/simulator', { skipMinutes }),
  reset: () => call('POST', '/__dev/reset'),
};

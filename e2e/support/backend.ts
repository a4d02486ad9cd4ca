import { getBackendUrl } from './backendUrl';

interface Rule {
  path: string;
  status?: number;
  body?: unknown;
  delayMs?: number;
  times?: number;
}

async function call(method: string, path: string, body?: object) {
  const response = await fetch(`${await getBackendUrl()}/__dev/${path}`, {
    method,
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
  return response.json();
}

/** Controls this test file's local backend. */
export const backend = {
  override: (rule: Rule) => call('POST', 'rules', { method: 'GET', ...rule }),
  /** A realm's promotion would cover the first screen. */
  hidePromotion: () =>
    call('POST', 'rules', { method: 'GET', path: '/promo-notification', status: 204 }),
  /** The query of each request for this path, in order. */
  async queries(path: string): Promise<Record<string, string>[]> {
    const requests: { path: string; query: Record<string, string> }[] = await call(
      'GET',
      'requests',
    );
    return requests.filter(request => request.path === path).map(({ query }) => query);
  },
  /** Advances the match simulator at once. */
  playMinutes: (skipMinutes: number) => call('POST', 'simulator', { skipMinutes }),
  reset: () => call('POST', 'reset'),
};

/** @jest-environment node */
import { settings } from '@/config/settings';
import { backend } from '@/testing/backend';

const api = `${settings.api.url.staging}/v2`;
const headers = { 'x-api-key': settings.api.keys.ANDROID_PHONE };

/**
 * The headers in init replace the default ones instead of merging with them, so a caller that
 * passes its own must include the API key again. An empty response body stays an empty string, as
 * JSON.parse would throw on it.
 */
async function send(path: string, init?: RequestInit) {
  const response = await fetch(`${api}${path}`, { headers, ...init });
  const text = await response.text();
  return { status: response.status, headers: response.headers, body: text && JSON.parse(text) };
}
const postJson = (body: string, method = 'POST') => ({
  method,
  headers: { ...headers, 'Content-Type': 'application/json' },
  body,
});

// The backend keeps its state between tests, so rules and recorded requests would otherwise leak
// from one into the next.
beforeEach(backend.reset);

test('requests are recorded in order, with their contents and response status', async () => {
  // The header is sent as Realm but recorded in lower case, and the query value is recorded as a
  // string.
  await send('/label?page=2', { headers: { ...headers, Realm: 'vlk.tarn' } });
  await send('/texts', postJson('{"body":["cookieBannerText"]}'));
  expect(await backend.requests()).toMatchObject([
    {
      method: 'GET',
      path: '/label',
      version: 'v2',
      environment: 'staging',
      query: { page: '2' },
      headers: { realm: 'vlk.tarn' },
      body: null,
      status: 200,
    },
    { method: 'POST', path: '/texts', body: { body: ['cookieBannerText'] }, status: 200 },
  ]);
  await backend.clearRequests();
  expect(await backend.requests()).toEqual([]);
});

test('rules apply in the order they were added, each for its number of times', async () => {
  await backend.override('GET', '/menu-items', { status: 503, times: 2 });
  await backend.override('GET', '/menu-items', { status: 429, times: 1 });
  const statuses: number[] = [];
  // The requests run one after another, so the order in which the rules are used up is fixed: two
  // 503s, one 429, then the real answer.
  for (let index = 0; index < 4; index++) statuses.push((await send('/menu-items')).status);
  expect(statuses).toEqual([503, 503, 429, 200]);
});

test('a rule without a status or body delays the real response and adds headers', async () => {
  await backend.override('GET', '/menu-items', {
    delayMs: 60,
    headers: { 'outside-region': 'VPN' },
  });
  const start = performance.now();
  const response = await send('/menu-items');
  // The limit is slightly below the 60 ms delay, to allow for timer rounding.
  expect(performance.now() - start).toBeGreaterThan(55);
  expect(response.headers.get('outside-region')).toBe('VPN');
  expect(response.body).not.toHaveLength(0);
});

test('a reset restores the initial state and removes the rules', async () => {
  await send('/user/preferences', postJson('{"language":"es-ES"}', 'PUT'));
  expect((await send('/user/preferences')).body).toMatchObject({ language: 'es-ES' });
  await backend.override('GET', '/user/preferences', { status: 500 });
  await backend.reset();
  expect((await send('/user/preferences')).body).toEqual({});
  // The reset also emptied the request record, so only the read just above is left in it.
  expect(await backend.requests()).toHaveLength(1);
});

// A missing key gives 401, a wrong one 403.
test('a valid API key is required', async () => {
  expect((await send('/label', { headers: {} })).status).toBe(401);
  const response = await send('/label', { headers: { 'x-api-key': 'another' } });
  expect(response.body).toMatchObject({ status: 403, code: 'WRONG_API_KEY' });
});

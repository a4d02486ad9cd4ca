/*
 * Drives the HTTP service against a test backend and checks how requests, token refreshes and
 * failures behave together. A test usually starts from expiredSession, so a call to a protected
 * path gets a 401 and enters the refresh logic. Backend overrides and extra request middleware
 * then force the timing or the failure in question. Results are read from the requests the backend
 * recorded, the tokens left in storage, the sign-out counter and crashReporter.reports. The
 * backend is shared, so it is reset before each test.
 */
import { apiConfig } from '@/config/api';
import { settings } from '@/config/settings';
import { crashReporter } from '@/platform/crashReporter/index.scripted';
import { apiKey } from '@/services/dependencyManager/apiKey';
import { createStorageProviderService, StorageKeys } from '@/services/dependencyManager/storage';
import { summarizeError } from '@/services/summarizeError';
import { backend } from '@/testing/backend';
import { setupServices } from '@/testing/setupServices';
import { onSessionExpired } from './callbacks';
import { createHttpService } from './createHttpService';
import { createURL } from './createURL';

beforeAll(setupServices);

const PREFERENCES = '/user/preferences';
const REFRESH = '/token/refresh';

/**
 * Serves both as the service's base URL and as the prefix of the URLs expected in reports and
 * error summaries, so the two cannot drift apart.
 */
const baseUrl = `${settings.api.url.production}/v2`;

beforeEach(async () => {
  // Fake timers keep requests from timing out on a busy machine.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  // The request counts below are exact, so requests recorded for one test must not carry over into
  // the next.
  await backend.reset();
});

/**
 * Compares the bare path. The query is a separate field of a recorded request, so calls that
 * differ only in their parameters are counted together.
 */
const requests = async (path: string) =>
  (await backend.requests()).filter(request => request.path === path);

/** A client with an expired access token and a valid refresh token. */
async function expiredSession() {
  // defaultRequestHeaders later reads the realm and the API key from this storage, which is why
  // the headers expected below carry these same values.
  const storage = await createStorageProviderService('vlk.ostrel', apiKey(), 'production');
  const http = createHttpService(storage, baseUrl);
  await storage.set(StorageKeys.AUTH_TOKEN, '');
  const { parsedData } = await http.post<{ refreshToken: string }>('/login/guest/checkin');
  // Later tests look for this exact word: in the Authorization header that was sent, in the masked
  // report, and in storage after a refresh that must change nothing.
  await storage.set(StorageKeys.AUTH_TOKEN, 'expired');
  await storage.set(StorageKeys.REFRESH_TOKEN, parsedData.refreshToken);
  return { http, storage };
}

/**
 * Returns an object instead of a number, so that a test can read the count after the callback has
 * raised it. Bind it before the call that may end the session.
 */
function countSignOuts() {
  const signOuts = { count: 0 };
  onSessionExpired.bindTo(async () => void signOuts.count++);
  return signOuts;
}

test('concurrent 401s cause one refresh, and each request is replayed unchanged', async () => {
  const { http, storage } = await expiredSession();
  // The reads take n from 0 to 48 and the write takes 49, so the 50 numbers identify the requests
  // and a lost or doubled replay shows up in the list.
  const reads = Array.from({ length: 49 }, (_, n) => http.get(PREFERENCES, { queryParams: { n } }));
  const write = http.put(PREFERENCES, { language: 'es-ES' }, { queryParams: { n: 49 } });
  await Promise.all([...reads, write]);

  expect(await requests(REFRESH)).toHaveLength(1);
  // The refresh has replaced the stored token by now, so filtering by it separates the replays
  // from the first attempts, which carried "Bearer expired".
  const token = await storage.get(StorageKeys.AUTH_TOKEN);
  const replayed = (await requests(PREFERENCES)).filter(
    ({ headers }) => headers.authorization === `Bearer ${token}`,
  );
  // Query values arrive as strings and replays in no fixed order. Without the numeric comparison,
  // sort would put 10 before 9.
  expect(replayed.map(({ query }) => Number(query.n)).sort((a, b) => a - b)).toEqual(
    Array.from({ length: 50 }, (_, n) => n),
  );
  expect(replayed.filter(({ method }) => method === 'PUT')).toMatchObject([
    { query: { n: '49' }, body: { language: 'es-ES' } },
  ]);
});

test('a rejected refresh fails all waiting requests, signs out once and reports masked headers', async () => {
  const { http, storage } = await expiredSession();
  // Replaces the valid refresh token from expiredSession with one the backend refuses, so the
  // refresh itself is answered with a 401.
  await storage.set(StorageKeys.REFRESH_TOKEN, 'used-before');
  const signOuts = countSignOuts();
  const together = Array.from({ length: 50 }, () => http.get(PREFERENCES));
  const calls = await Promise.allSettled(together);
  // A request that gets its 401 after the refresh has failed is rejected too.
  calls.push(...(await Promise.allSettled([http.get(PREFERENCES)])));

  expect(calls).toEqual(
    calls.map(() => ({
      status: 'rejected',
      reason: expect.objectContaining({ status: 401, code: 'INVALID_REFRESH_TOKEN' }),
    })),
  );
  // The 51st call adds no refresh: createRefresh remembers the rejected tokens and, while the same
  // pair is still stored, throws the remembered failure without sending anything.
  expect(await requests(REFRESH)).toHaveLength(1);
  expect(signOuts.count).toBe(1);
  // splice(0) also empties the shared list, so this report is not counted by a later test.
  const [report] = crashReporter.reports.splice(0);
  expect(report).toMatchObject({
    message: 'handleFailedRefreshToken404',
    extra: {
      url: baseUrl + REFRESH,
      request: {
        headers: {
          Accept: 'application/json, text/plain, */*',
          'Accept-Language': 'en-US',
          Authorization: 'HAS TOKEN',
          'Content-Type': 'application/json',
          Realm: 'vlk.ostrel',
          app: 'velk',
          'x-api-key': `${apiKey().slice(0, 4)}****`,
        },
        body: { refreshToken: 'HAS TOKEN' },
      },
    },
  });
  // The match above ignores extra fields, so the whole report is searched as text too, in case a
  // token or the full API key appears somewhere else in it.
  expect(JSON.stringify(report)).not.toMatch(/expired|used-before/);
  expect(JSON.stringify(report)).not.toContain(apiKey());
});

test.each([
  ['404', { status: 404 }, { signOuts: 1, reports: 0 }],
  ['429', { status: 429 }, { signOuts: 0, reports: 0 }],
  ['408', { status: 408 }, { signOuts: 0, reports: 0 }],
  ['400', { status: 400 }, { signOuts: 1, reports: 1 }],
  ['500', { status: 500 }, { signOuts: 0, reports: 0 }],
])('a refresh that fails with %s', async (_, rule, expected) => {
  // Two decisions are covered. 408, 429 and 500 count as temporary and keep the session, while 404
  // and 400 end it. Of those two, endSession reports the 400 but not the 404.
  const { http } = await expiredSession();
  const signOuts = countSignOuts();
  await backend.override('POST', REFRESH, rule);
  await expect(http.get(PREFERENCES)).rejects.toMatchObject({ response: rule });
  expect({ signOuts: signOuts.count, reports: crashReporter.reports.splice(0).length }).toEqual(
    expected,
  );
});

test('a logged error names its response, but not the query', async () => {
  const { http } = await expiredSession();
  await backend.override('GET', '/late', { status: 503 });
  const error = await http.get('/late', { queryParams: { token: 'secret' } }).catch(it => it);
  // The request went out with "?token=secret", but the summary's URL must stop at the path,
  // because summaries end up in logs and crash reports.
  expect(summarizeError(error).response).toEqual({ status: 503, url: `${baseUrl}/late` });
});

test('a request that still gets a 401 after the refresh is rejected', async () => {
  const { http } = await expiredSession();
  await backend.override('GET', PREFERENCES, { status: 401, body: { status: 401 } });
  await expect(http.get(PREFERENCES)).rejects.toMatchObject({ status: 401 });
  expect(await requests(REFRESH)).toHaveLength(1);
  // One call is sent three times in total with a single refresh. The exact count makes sure that a
  // path which keeps answering 401 ends in a rejection and not in a loop.
  expect(await requests(PREFERENCES)).toHaveLength(3);
});

test('a late 401 for the old token replays the request without another refresh', async () => {
  const { http, storage } = await expiredSession();
  // The first answer is a 401 held back for 300 ms and used once. The second override answers the
  // replay.
  await backend.override('GET', '/late', { status: 401, times: 1, delayMs: 300 });
  await backend.override('GET', '/late', { body: {} });
  const late = http.get('/late');
  // This call refreshes the tokens while "/late" is still waiting. When its 401 arrives, the
  // header it sent differs from the stored token, so getFreshTokens returns the stored tokens
  // without a request.
  await http.get(PREFERENCES);
  const token = await storage.get(StorageKeys.AUTH_TOKEN);
  await late;
  expect(await requests(REFRESH)).toHaveLength(1);
  expect(await storage.get(StorageKeys.AUTH_TOKEN)).toBe(token);
});

test.each([
  ['granted', {}],
  ['rejected', { status: 401 }],
])('a refresh that is %s does not affect a session that changed meanwhile', async (_, rule) => {
  const { http, storage } = await expiredSession();
  const signOuts = countSignOuts();
  await backend.override('POST', REFRESH, { body: { authorisationToken: 'late' }, ...rule });
  http.applyRequestMiddleware([
    next => async (url, options) => {
      // The middleware runs after the refresh has read the old tokens and before its response
      // arrives, which is the moment a new sign-in would interfere. isCurrent compares the refresh
      // token, so that one has to change as well.
      await storage.set(StorageKeys.AUTH_TOKEN, 'new');
      await storage.set(StorageKeys.REFRESH_TOKEN, 'new too');
      return next(url, options);
    },
  ]);
  // The rejected case throws and the granted one does not. What counts here is the state left
  // behind, so both outcomes are accepted.
  await http.refresh().catch(() => {});
  expect(await requests(REFRESH)).toHaveLength(1);
  expect(await storage.get(StorageKeys.AUTH_TOKEN)).toBe('new');
  expect(signOuts.count).toBe(0);
});

test('the session survives a kill between the two writes of a refresh', async () => {
  const { http, storage } = await expiredSession();
  // Bound before the spy replaces the method, so the first write really reaches storage. The
  // second write fails, and later ones call through to the real method again.
  const set = storage.set.bind(storage);
  jest.spyOn(storage, 'set').mockImplementationOnce(set).mockRejectedValueOnce(new Error('Killed'));
  await expect(http.refresh()).rejects.toThrow('Killed');
  // A second service has none of the first one's memory, as after a restart. It succeeds because
  // the new refresh token was written first; in the opposite order storage would still hold the
  // spent one.
  await expect(createHttpService(storage, baseUrl).refresh()).resolves.toBeDefined();
});

test('a connection lost during a refresh does not sign the user out', async () => {
  const { http } = await expiredSession();
  const signOuts = countSignOuts();
  // Fails the refresh alone and lets other requests through, so the 401 that triggers it still
  // comes from the backend.
  http.applyRequestMiddleware([
    next => (url, options) =>
      url.endsWith(REFRESH) ? Promise.reject(new Error('No network')) : next(url, options),
  ]);
  await expect(http.get(PREFERENCES)).rejects.toThrow('No network');
  expect(signOuts.count).toBe(0);
});

test.each([
  ['an HTML page', '<html>', 'not from the backend'],
  ['a token of the wrong type', { authorisationToken: 7 }, 'no new access token'],
])('a refresh that returns %s keeps the session', async (_, body, message) => {
  // The web page is refused by parseResponse, and the numeric token by the schema in
  // refreshTokens. Both happen before the first write to storage, so the old tokens remain.
  const { http, storage } = await expiredSession();
  const signOuts = countSignOuts();
  await backend.override('POST', REFRESH, { body });
  await expect(http.get(PREFERENCES)).rejects.toThrow(message);
  expect(await storage.get(StorageKeys.AUTH_TOKEN)).toBe('expired');
  expect(signOuts.count).toBe(0);
});

test('a change succeeds with an empty or a plain-text response, but not with a web page', async () => {
  const { http } = await expiredSession();
  const send = async (response: { status?: number; body: string }) => {
    // The override is used once, so each send gets its own response and not that of the call
    // before.
    await backend.override('DELETE', '/user', { ...response, times: 1 });
    return (await http.delete('/user')).parsedData;
  };
  expect(await send({ status: 204, body: '' })).toBe('');
  expect(await send({ body: 'Deleted' })).toBe('Deleted');
  // The leading line break matters: the check for a web page skips white space before the "<".
  await expect(send({ body: '\n<!DOCTYPE html>' })).rejects.toThrow('not from the backend');
});

test.each([
  [
    'an older token than the stored one',
    { useAuth: false, headers: { Authorization: 'Bearer old' } },
  ],
  ['no token', { useAuth: false }],
])('a 401 for a request with %s causes no refresh', async (_, options) => {
  // With useAuth off, applyAuthorizationHeader leaves the headers alone, so "Bearer old" is sent
  // as given and does not match the stored token.
  const { http } = await expiredSession();
  await backend.override('GET', '/unauthorized', { status: 401, times: 1 });
  await http.get('/unauthorized', options).catch(() => {});
  expect(await requests(REFRESH)).toHaveLength(0);
});

test('middleware adds the headers, the query string and the JSON body', async () => {
  const { http } = await expiredSession();
  await backend.override('POST', '/anything', { body: {} });
  // The caller's Accept-Language and Authorization are overwritten by middleware, but its Realm is
  // kept. The array becomes two pairs, the undefined value an empty one, and the "&" in "x&y" must
  // not split the value.
  await http.post(
    '/anything',
    { title: 'Ä' },
    {
      queryParams: { 'a b': [1, 2], lastSeen: undefined, q: 'x&y' },
      headers: { 'Accept-Language': 'xx', Authorization: 'xx', Realm: 'vlk.tarn' },
    },
  );
  expect(await requests('/anything')).toMatchObject([
    {
      query: { 'a b': ['1', '2'], lastSeen: '', q: 'x&y' },
      headers: {
        accept: 'application/json, text/plain, */*',
        'accept-language': 'en-US',
        app: 'velk',
        authorization: 'Bearer expired',
        'content-type': 'application/json',
        realm: 'vlk.tarn',
        'x-api-key': apiKey(),
      },
      body: { title: 'Ä' },
    },
  ]);
});

test('form data is replayed as form data', async () => {
  const { http } = await expiredSession();
  await backend.override('POST', '/upload', { status: 401, times: 1 });
  await backend.override('POST', '/upload', { body: {} });
  const form = new FormData();
  form.append('name', 'value');
  await http.post('/upload', form, { headers: { 'Content-Type': 'multipart/form-data' } });
  // The boundary shows that the type was written by fetch and not copied from the caller. It is
  // checked on both attempts, since a replay has to drop the caller's header again.
  const asForm = { 'content-type': expect.stringMatching(/^multipart\/form-data; boundary=/) };
  expect(await requests('/upload')).toMatchObject([{ headers: asForm }, { headers: asForm }]);
});

test.each([
  [
    'the fields of a JSON body',
    { status: 400, body: { status: 400, code: 'BAD', messages: ['wrong'] } },
    {},
    { code: 'BAD', messages: ['wrong'], parsedData: { code: 'BAD' }, response: { status: 400 } },
  ],
  [
    'a body of another JSON type',
    { status: 400, body: { code: 'BAD' }, headers: { 'content-type': 'application/problem+json' } },
    {},
    { code: 'BAD' },
  ],
  [
    'a plain-text body',
    { status: 400, body: 'Wrong', headers: { 'content-type': 'text/plain' } },
    {},
    { parsedData: 'Wrong', response: { status: 400 } },
  ],
  [
    'only the valid fields of a malformed body',
    { status: 400, body: { code: 7, messages: ['wrong', null], response: 'other' } },
    {},
    { messages: ['wrong'], response: { status: 400 } },
  ],
  [
    'the raw response when error middleware is off',
    { status: 401 },
    { useErrorMiddlewares: false },
    { ok: false },
  ],
])('a failed call rejects with %s', async (_, rule, options, error) => {
  // The expected objects are partial. In the malformed case the number 7 and the null are dropped,
  // and the body's own "response" field must not hide the real response.
  const { http } = await expiredSession();
  await backend.override('GET', '/fails', rule);
  await expect(http.get('/fails', options)).rejects.toMatchObject(error);
});

test('a deletion whose response has no body succeeds', async () => {
  const { http } = await expiredSession();
  // Parsing an empty text as JSON would throw, so readBody returns it unparsed and the deletion
  // resolves.
  const { response } = await http.delete('/favourite/vods/1001');
  expect(response).toMatchObject({ status: 200 });
});

test.each([
  ['', undefined, '/v2'],
  ['/promo', { 'a b': 'c d&e' }, '/v2/promo?a%20b=c d&e'],
])('createURL resolves %p against the environment', (path, query, end) => {
  // In the query, the name "a b" becomes "a%20b" while the value "c d&e" stays as it is, unlike in
  // queryStringFormatter, which encodes both.
  expect(createURL(apiConfig, 'production', 'v2', path, query)).toBe(
    apiConfig.url.production + end,
  );
});

test.each(['https://chat.example.com/a?b=1', '10.0.0.1:80/x'])(
  'createURL keeps the full URL %s',
  path => {
    expect(createURL(apiConfig, 'production', 'v2', path)).toBe(path);
  },
);

/** @jest-environment node */
import { once } from 'node:events';
import { type IncomingMessage, request } from 'node:http';
import { networkInterfaces } from 'node:os';
import { settings } from '@/config/settings';
import { backend } from '@/testing/backend';

const { port } = new URL(settings.api.url.production);

/** Uses `node:http` because `fetch` does not let a caller set Host or Sec-Fetch-Site. */
async function send(path: string, headers = {}, { host = 'localhost', method = 'GET' } = {}) {
  // `agent: false` gives each call a connection of its own. A Host in `headers` replaces the
  // default one, while the connection still goes to `host`.
  const pending = request({ host, port, path, method, headers, agent: false }).end();
  // `once` rejects if the request emits an error first, which is how a refused connection reaches
  // the caller.
  const response: IncomingMessage = (await once(pending, 'response'))[0];
  // An unread body would hold up the connection, so it is discarded; status and headers stay
  // readable.
  return response.resume();
}

test('the backend is reachable on every loopback interface and on no other', async () => {
  const interfaces = Object.values(networkInterfaces()).flatMap(list => list ?? []);
  // A non-zero scope id marks an IPv6 link-local address, which cannot be reached without its
  // zone. IPv4 entries have no scope id and `::1` has 0, so both stay in.
  for (const { address: host, internal } of interfaces.filter(({ scopeid }) => !scopeid)) {
    const status = await send('/health', {}, { host }).then(
      response => response.statusCode,
      () => 'refused',
    );
    expect([host, status]).toEqual([host, internal ? 200 : 'refused']);
  }
});

// The phone passes because its two hostnames match once the port is gone and are an IP address.
// The rebound name claims to be same-origin too, but its Host is a foreign name.
test.each([
  ['a command-line tool', 200, {}],
  ['the URL bar', 200, { 'sec-fetch-site': 'none' }],
  ['the device page', 200, { 'sec-fetch-site': 'same-origin' }],
  ['a local test page', 200, { origin: 'http://127.0.0.1:8081', 'sec-fetch-site': 'cross-site' }],
  ['a phone on the network', 200, { host: '192.168.0.10:80', origin: 'http://192.168.0.10' }],
  ['another site', 403, { origin: 'https://evil.example' }],
  ['a site named like localhost', 403, { origin: 'http://localhost.evil.example' }],
  ['a site at another IP', 403, { origin: 'http://203.0.113.7' }],
  ['a sandboxed frame', 403, { origin: 'null' }],
  ['a script tag on another site', 403, { 'sec-fetch-site': 'cross-site' }],
  ['a rebound DNS name', 403, { host: 'evil.example', 'sec-fetch-site': 'same-origin' }],
])('/__dev/ called from %s responds with %i', async (_caller, status, headers) => {
  expect((await send('/__dev/requests', headers)).statusCode).toBe(status);
});

test('another site cannot reset the backend, even with an encoded path', async () => {
  // Leaves a request in the backend's log, so that an empty log at the end would reveal a reset.
  await send('/production/api/v2/label');
  // The second path decodes to the first: %5F is an underscore and %65 is an e.
  for (const path of ['/__dev/reset', '/%5F_d%65v/reset']) {
    const response = await send(path, { origin: 'https://evil.example' }, { method: 'POST' });
    expect(response.statusCode).toBe(403);
  }
  expect(await backend.requests()).not.toHaveLength(0);
});

test.each([
  ['http://localhost:8081', 'http://localhost:8081'],
  ['https://evil.example', undefined],
])('CORS for %s allows %s', async (origin, allowed) => {
  // OPTIONS with the request-method header is a preflight, and GET is the call that would follow
  // it.
  for (const method of ['OPTIONS', 'GET']) {
    const headers = { origin, 'access-control-request-method': 'GET' };
    const response = await send('/production/api/v2/label', headers, { method });
    expect(response.headers['access-control-allow-origin']).toBe(allowed);
  }
});

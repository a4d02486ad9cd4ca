/*
 * Sends requests to a real local server. It never answers "/silent", stops halfway through the
 * body of "/stalled" and gives any other path a complete 404 response.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { sendRequest } from '.';

let server: Server;
let baseUrl: string;

beforeAll(async () => {
  server = createServer((request, response) => {
    if (request.url === '/silent') return;
    response.writeHead(404, { 'outside-region': 'VPN' });
    if (request.url === '/stalled') response.write('{"half":');
    else response.end('{"code":"NOT_FOUND"}');
  });
  // Port 0 makes the system pick a free port, which is known only once the server listens.
  await new Promise<void>(resolve => server.listen(0, resolve));
  baseUrl = `http://localhost:${(server.address() as AddressInfo).port}`;
});

afterAll(() => {
  // Closing the server alone would wait for responses that never end.
  server.closeAllConnections();
  server.close();
});

const get = (path: string, timeout: number) =>
  sendRequest(baseUrl + path, { method: 'GET', headers: {}, timeout });

test('resolves with an error response', async () => {
  const response = await get('/missing', 5000);
  expect(response).toMatchObject({ ok: false, status: 404, url: `${baseUrl}/missing` });
  // Sent in lower case, so this also checks that header lookup ignores case.
  expect(response.headers.get('Outside-Region')).toBe('VPN');
  expect(await response.json()).toEqual({ code: 'NOT_FOUND' });
});

// The headers of "/stalled" arrive at once, so it only times out if the limit also covers the
// body.
test.each(['/silent', '/stalled'])('times out on %s', async path => {
  await expect(get(path, 100)).rejects.toThrow();
});

test('rejects when the server is unreachable', async () => {
  await expect(
    sendRequest('http://localhost:1', { method: 'GET', headers: {}, timeout: 5000 }),
  ).rejects.toThrow();
});

/*
 * Makes a folder and a backend look like one site to the browser. A request is first looked up as
 * a file; if that fails, it goes to the backend with its method, headers and body, or gets a 404
 * when there is no backend.
 */
import { readFile } from 'node:fs/promises';
import { createServer, request as httpRequest } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';

const TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
};

/** Serves a web build on a free port, and proxies other requests to the backend. */
export async function serveFolder(folder: string, backend?: string) {
  const server = createServer(async (request, response) => {
    const { url = '/' } = request;
    // Only the path selects the file, so `/?realm=x` still finds `index.html`, while the backend
    // receives the URL with its query.
    const path = normalize(new URL(url, 'http://localhost').pathname);
    const file = join(folder, path === '/' ? 'index.html' : path);
    // A folder or a missing file ends up as `null`. An empty file is still a buffer, and is served
    // with status 200.
    const body = await readFile(file).catch(() => null);
    if (!body && backend) {
      const { method, headers } = request;
      const proxied = httpRequest(backend + url, { method, headers }, upstream => {
        response.writeHead(upstream.statusCode ?? 502, upstream.headers);
        upstream.pipe(response);
      });
      // Either connection may close when a test ends.
      proxied.on('error', () => response.destroy());
      request.pipe(proxied);
      return;
    }
    response.writeHead(body ? 200 : 404, {
      'content-type': TYPES[extname(file)] ?? 'text/plain',
    });
    response.end(body);
  });
  await new Promise<void>(ready => server.listen(0, '127.0.0.1', ready));
  // The server is never closed, and must not keep the process alive after the tests.
  server.unref();
  return `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
}

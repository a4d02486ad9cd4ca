import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import serveFiles from '@fastify/static';
import type { FastifyReply, FastifyRequest } from 'fastify';
import { ApiError } from '../apiError';
import type { Domain } from '../domain';

const APP = join(__dirname, '../../dist/web');
const DEVICE_PAGE = join(__dirname, '../device');
/** The player of the device page's TV. */
const SHAKA = join(__dirname, '../../node_modules/shaka-player/dist');

/** Sends the app's HTML with a hook that lets the device page patch the window first. */
async function sendPage(_request: FastifyRequest, reply: FastifyReply) {
  const page = await readFile(join(APP, 'index.html'), 'utf8');
  return reply
    .status(200)
    .type('text/html')
    .header('cache-control', 'no-cache')
    .send(page.replace('<head>', '<head><script>parent.prepareApp?.(window)</script>'));
}

/** Serves the web build under /app/ and the device page at /. */
export const web: Domain = () => ({
  root(app) {
    app.register(serveFiles, { root: DEVICE_PAGE, prefix: '/device/', cacheControl: false });
    app.get('/device/shaka-player.js', async (_request, reply) =>
      reply.sendFile('shaka-player.compiled.js', SHAKA),
    );
    app.get('/', async (_request, reply) => reply.sendFile('index.html'));

    if (!existsSync(APP)) return;
    app.register(
      async scope => {
        scope.register(serveFiles, {
          root: APP,
          index: false,
          cacheControl: false,
          decorateReply: false,
          preCompressed: true,
          setHeaders(reply, path) {
            // These file names contain a content hash, so they can be cached forever.
            const isHashed = path.includes('/_expo/static/') || path.includes('/assets/');
            // The others are the realms' images, which show at once and are updated for the next time.
            const caching = isHashed
              ? 'public, max-age=31536000, immutable'
              : 'max-age=0, stale-while-revalidate=86400';
            reply.header('cache-control', caching);
          },
        });
        scope.get('/', sendPage);
        // Other paths are routes of the app, but a missing file must stay a 404.
        scope.setNotFoundHandler(async (request, reply) => {
          const { pathname } = new URL(request.url, 'http://backend');
          if (/\.\w+$/.test(pathname)) {
            throw new ApiError(404, 'NOT_FOUND', `File not found: ${pathname}`);
          }
          return sendPage(request, reply);
        });
      },
      { prefix: '/app' },
    );
  },
});

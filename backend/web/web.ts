import { existsSync } from 'node:fs';
import { join } from 'node:path';
import serveFiles from '@fastify/static';
import { ApiError } from '../apiError';
import type { Domain } from '../domain';

const APP = join(__dirname, '../../dist/web');
const DEVICE_PAGE = join(__dirname, '../device');

/** The app's build for browsers under /app/, and at / the page that frames it as a device. */
export const web: Domain = () => ({
  root(app) {
    app.register(serveFiles, { root: DEVICE_PAGE, prefix: '/device/', cacheControl: false });
    app.get('/', async (_request, reply) => reply.sendFile('index.html'));

    if (!existsSync(APP)) return;
    app.register(
      async scope => {
        scope.register(serveFiles, {
          root: APP,
          cacheControl: false,
          decorateReply: false,
          setHeaders(reply, path) {
            // The names of these files change with what is in them.
            const isHashed = path.includes('/_expo/static/') || path.includes('/assets/');
            const caching = isHashed ? 'public, max-age=31536000, immutable' : 'no-cache';
            reply.header('cache-control', caching);
          },
        });
        // Every other address is a place inside the app, but a file that is gone stays gone.
        scope.setNotFoundHandler(async ({ url }, reply) => {
          if (/\.\w+$/.test(url)) throw new ApiError(404, 'NOT_FOUND', `There is no file ${url}`);
          return reply.sendFile('index.html', APP);
        });
      },
      { prefix: '/app' },
    );
  },
});

import { isIP } from 'node:net';
import cors, { type FastifyCorsOptions } from '@fastify/cors';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { ApiError } from './apiError';

const CORS_OPTIONS: FastifyCorsOptions = {
  methods: ['GET', 'HEAD', 'POST', 'PUT', 'PATCH', 'DELETE'],
  allowedHeaders: [
    'Accept-Language',
    'app',
    'Authorization',
    'Content-Type',
    'Range',
    'Realm',
    'x-api-key',
    'x-app-var',
  ],
  exposedHeaders: ['outside-region'],
  maxAge: 600,
};

const getHostname = (url: string) =>
  URL.canParse(url) ? new URL(url).hostname.replace(/^\[|\]$/g, '') : '';

const allowedHosts = (process.env.BACKEND_ALLOWED_HOSTS ?? '')
  .toLowerCase()
  .split(/[\s,]+/)
  .filter(Boolean);

const isOwnHostname = (hostname: string) =>
  ['localhost', '127.0.0.1', '::1', ...allowedHosts].includes(hostname) ||
  hostname.endsWith('.localhost');

/** DNS rebinding points another site's name at this machine, which an IP literal rules out. */
const isTrustedHost = (hostname: string) => isOwnHostname(hostname) || isIP(hostname) !== 0;

/** Any port is trusted, because the Metro dev server and the test pages have their own. */
function isTrustedOrigin({ headers }: FastifyRequest) {
  const origin = getHostname(headers.origin ?? '');
  const isSameHost = origin === getHostname(`http://${headers.host}`);
  return isOwnHostname(origin) || (isSameHost && isTrustedHost(origin));
}

function isFromOtherSite(request: FastifyRequest) {
  const { origin, 'sec-fetch-site': site } = request.headers;
  // Browsers send no Origin for images, scripts and links; other clients send neither header.
  return origin === undefined ? site === 'cross-site' : !isTrustedOrigin(request);
}

/** Allows CORS for this machine's pages only, and refuses `/__dev/` to the pages of other sites. */
export function restrictAccess(app: FastifyInstance) {
  app.register(cors, {
    delegator: async (request: FastifyRequest) => ({
      ...CORS_OPTIONS,
      origin: isTrustedOrigin(request),
    }),
  });

  app.addHook('onRequest', async request => {
    // The matched route is checked because the raw URL can be percent-encoded.
    if (!request.routeOptions.url?.startsWith('/__dev/')) return;
    const hostname = getHostname(`http://${request.headers.host}`);
    if (!isTrustedHost(hostname)) {
      throw new ApiError(403, 'UNKNOWN_HOST', `${hostname} is not in BACKEND_ALLOWED_HOSTS`);
    }
    if (isFromOtherSite(request)) {
      throw new ApiError(403, 'CROSS_SITE_REQUEST', 'Other sites may not call /__dev/');
    }
  });
}

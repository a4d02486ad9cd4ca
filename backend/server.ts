import { promisify } from 'node:util';
import { gunzipSync, gzip } from 'node:zlib';
import fastify, { type FastifyInstance } from 'fastify';
import { restrictAccess } from './accessControl';
import { ApiError, errorBody } from './apiError';
import { checkApiKeys } from './apiKeys';
import { recordRequests } from './dev/requests';
import { applyRules } from './dev/rules';
import type { ApiVersion, BackendContext } from './domain';
import { domains } from './domains';
import { listen } from './listen';
import { createRealtime } from './realtime/channels';
import { createSessions } from './sessions/sessions';
import { createSimulator } from './simulator/simulator';

const API_VERSIONS: ApiVersion[] = ['v1', 'v2', 'v3', 'v4'];
const BODY_LIMIT = 20_000_000;

/** Creates a backend with its own state; a reset replaces the Fastify app and keeps the port. */
export function createBackend() {
  let app = createApp(reset);

  async function reset() {
    const old = app;
    const next = createApp(reset);
    await next.ready();
    app = next;
    await old.close();
  }

  return {
    /** Listens on the given port, or on a free one, and returns the port. */
    async listen(port = 0, { isPublic = false } = {}) {
      await app.ready();
      return listen((request, response) => app.routing(request, response), port, isPublic);
    },
  };
}

function createApp(reset: () => Promise<void>) {
  const app = fastify({
    bodyLimit: BODY_LIMIT,
    forceCloseConnections: false,
    // Image URLs contain titles, which can be long.
    routerOptions: { maxParamLength: 1000 },
  });
  addBodyParser(app);
  addErrorHandlers(app);
  compressResponses(app);
  restrictAccess(app);
  recordRequests(app);
  checkApiKeys(app);
  applyRules(app);

  const realtime = createRealtime();
  const context: BackendContext = {
    realtime,
    sessions: createSessions(),
    simulator: createSimulator(realtime),
  };
  app.get('/health', async () => ({ status: 'ok' }));
  app.post('/__dev/reset', async () => {
    await reset();
    return {};
  });

  for (const domain of domains) {
    const routes = domain(context);
    routes.root?.(app);
    for (const version of API_VERSIONS) {
      const addRoutes = routes[version];
      if (!addRoutes) continue;
      const prefix = `/:environment/api/${version}`;
      app.register(async scope => addRoutes(withEmptyResponses(scope)), { prefix });
    }
  }
  return app;
}

/** Like the platform, sends no body for a change that returns nothing, although it is typed as JSON. */
const withEmptyResponses = (api: FastifyInstance) =>
  api.addHook('onSend', async ({ method }, _reply, payload) =>
    ['DELETE', 'PUT'].includes(method) && payload === '{}' ? '' : payload,
  );

const compress = promisify(gzip);
const MIN_COMPRESSED_LENGTH = 1000;

/** Otherwise a page would load several times slower than from the platform. */
const compressResponses = (app: FastifyInstance) =>
  app.addHook('onSend', async ({ headers }, reply, payload) => {
    const isLong = typeof payload === 'string' && payload.length >= MIN_COMPRESSED_LENGTH;
    if (!isLong || !headers['accept-encoding']?.includes('gzip')) return payload;
    reply.header('content-encoding', 'gzip').removeHeader('content-length');
    return compress(payload);
  });

/** Accepts what the platform accepts: JSON, an empty or plain-text body typed as JSON, and gzip. */
function addBodyParser(app: FastifyInstance) {
  app.removeAllContentTypeParsers();
  app.addContentTypeParser('*', { parseAs: 'buffer' }, ({ headers }, body, done) => {
    const isGzipped = headers['content-encoding'] === 'gzip';
    let text: string;
    try {
      text = String(isGzipped ? gunzipSync(body, { maxOutputLength: BODY_LIMIT }) : body);
    } catch {
      return done(new ApiError(400, 'BAD_BODY', 'The body is not valid gzip, or is too large'));
    }
    try {
      done(null, text === '' ? undefined : JSON.parse(text));
    } catch {
      done(null, text);
    }
  });
}

function addErrorHandlers(app: FastifyInstance) {
  app.setNotFoundHandler(async ({ method, url }) => {
    throw new ApiError(404, 'ROUTE_NOT_FOUND', `No route for ${method} ${url}`);
  });
  app.setErrorHandler((error, _request, reply) => {
    if (!(error instanceof ApiError)) console.error(error);
    const apiError =
      error instanceof ApiError ? error : new ApiError(500, 'INTERNAL_ERROR', String(error));
    reply.status(apiError.statusCode).send(errorBody(apiError));
  });
}

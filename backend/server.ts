import { createServer } from 'node:http';
import { gunzipSync } from 'node:zlib';
import cors from '@fastify/cors';
import fastify, { type FastifyInstance } from 'fastify';
import { ApiError, errorBody } from './apiError';
import { checkApiKeys } from './apiKeys';
import { recordRequests } from './dev/requests';
import { answerByRules } from './dev/rules';
import type { ApiVersion, BackendContext } from './domain';
import { domains } from './domains';
import { createRealtime } from './realtime/channels';
import { createSessions } from './sessions/sessions';

const API_VERSIONS: ApiVersion[] = ['v1', 'v2', 'v3', 'v4'];

/** One backend with a state of its own; a reset puts a new one in its place behind the same port. */
export function createBackend() {
  let app = createApp(reset);

  async function reset() {
    const old = app;
    const next = createApp(reset);
    await next.ready();
    app = next;
    await old.close();
  }

  const server = createServer((request, response) => app.routing(request, response));
  // Clients close what they do not use. Closed from here, a connection could take a request with it.
  server.keepAliveTimeout = 0;

  return {
    /** Starts on a port, a free one when none is given, and answers which. */
    async listen(port = 0) {
      await app.ready();
      await new Promise<void>((resolve, reject) => {
        server.once('error', reject).listen(port, resolve);
      });
      const address = server.address();
      return typeof address === 'object' && address ? address.port : port;
    },
  };
}

function createApp(reset: () => Promise<void>) {
  const app = fastify({
    bodyLimit: 20_000_000,
    forceCloseConnections: false,
    // Pictures are named by titles, which can be long.
    routerOptions: { maxParamLength: 1000 },
  });
  readBodiesAsSent(app);
  answerErrorsInPlatformForm(app);

  app.register(cors, {
    methods: ['GET', 'HEAD', 'POST', 'PUT', 'PATCH', 'DELETE'],
    allowedHeaders: [
      'Accept-Language',
      'app',
      'Authorization',
      'Content-Type',
      'Realm',
      'x-api-key',
      'x-app-var',
    ],
    exposedHeaders: ['outside-region'],
    maxAge: 600,
  });
  recordRequests(app);
  checkApiKeys(app);
  answerByRules(app);

  const context: BackendContext = { realtime: createRealtime(), sessions: createSessions() };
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
      app.register(async scope => addRoutes(scope), { prefix: `/:environment/api/${version}` });
    }
  }
  return app;
}

/**
 * The app sends the JSON type with no body, and with a bare text; the platform takes both. The
 * crash reporter of devices packs what it sends.
 */
function readBodiesAsSent(app: FastifyInstance) {
  app.removeAllContentTypeParsers();
  app.addContentTypeParser('*', { parseAs: 'buffer' }, ({ headers }, body, done) => {
    const isPacked = headers['content-encoding'] === 'gzip';
    const text = String(isPacked ? gunzipSync(body) : body);
    try {
      done(null, text === '' ? undefined : JSON.parse(text));
    } catch {
      done(null, text);
    }
  });
}

function answerErrorsInPlatformForm(app: FastifyInstance) {
  app.setNotFoundHandler(async ({ method, url }) => {
    throw new ApiError(404, 'ROUTE_NOT_FOUND', `Nothing answers ${method} ${url}`);
  });
  app.setErrorHandler((error, _request, reply) => {
    if (!(error instanceof ApiError)) console.error(error);
    const answer =
      error instanceof ApiError ? error : new ApiError(500, 'INTERNAL_ERROR', String(error));
    reply.status(answer.statusCode).send(errorBody(answer));
  });
  // The app reads an error's body only when its type is this text, without a character set.
  app.addHook('onSend', async (_request, reply) => {
    if (String(reply.getHeader('content-type')).startsWith('application/json')) {
      reply.header('content-type', 'application/json');
    }
  });
}

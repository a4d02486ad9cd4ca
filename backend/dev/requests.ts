import type { FastifyInstance, FastifyRequest } from 'fastify';
import { apiPath } from './apiPath';

interface RecordedRequest {
  method: string;
  path: string;
  query: unknown;
  headers: unknown;
  body: unknown;
  /** Missing while the answer is on its way. */
  status?: number;
  version: string;
  environment?: string;
}

/** Writes down what the app asks of the API, for tests and the device page. */
export function recordRequests(app: FastifyInstance) {
  let recorded: RecordedRequest[] = [];
  const records = new WeakMap<FastifyRequest, RecordedRequest>();

  app.addHook('onRequest', async request => {
    const { environment, version, path } = apiPath(request.url);
    if (!version || request.method === 'OPTIONS') return;
    const { method, query, headers } = request;
    const record = { method, path, query, headers, body: null, version, environment };
    records.set(request, record);
    recorded.push(record);
  });
  app.addHook('preValidation', async request => {
    const record = records.get(request);
    if (record) record.body = request.body ?? null;
  });
  app.addHook('onSend', async (request, reply) => {
    const record = records.get(request);
    if (record) record.status = reply.statusCode;
  });

  app.get('/__dev/requests', async () => recorded);
  app.delete('/__dev/requests', async () => {
    recorded = [];
    return {};
  });
}

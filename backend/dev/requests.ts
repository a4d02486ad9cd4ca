/*
 * Keeps an in-memory log of API calls that can be read and emptied at /__dev/requests. An entry is
 * created when a request arrives; the same object then gets its body once that is parsed, and its
 * status just before the reply is sent. The WeakMap links a request to its entry across the three
 * hooks.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { parseApiUrl } from './parseApiUrl';

interface RecordedRequest {
  method: string;
  path: string;
  query: unknown;
  headers: unknown;
  body: unknown;
  /** Absent while the request is pending. */
  status?: number;
  version: string;
  environment?: string;
}

/** Records the API requests, so that tests can inspect them. */
export function recordRequests(app: FastifyInstance) {
  let recorded: RecordedRequest[] = [];
  const entries = new WeakMap<FastifyRequest, RecordedRequest>();

  app.addHook('onRequest', async request => {
    const { environment, version, path } = parseApiUrl(request.url);
    if (!version || request.method === 'OPTIONS') return;
    const { method, query, headers } = request;
    const entry = { method, path, query, headers, body: null, version, environment };
    entries.set(request, entry);
    recorded.push(entry);
  });
  app.addHook('preValidation', async request => {
    const entry = entries.get(request);
    if (entry) entry.body = request.body ?? null;
  });
  app.addHook('onSend', async (request, reply) => {
    const entry = entries.get(request);
    if (entry) entry.status = reply.statusCode;
  });

  app.get('/__dev/requests', async () => recorded);
  app.delete('/__dev/requests', async () => {
    // A request still pending keeps its old entry through the WeakMap, but that entry is no longer
    // listed.
    recorded = [];
    return {};
  });
}

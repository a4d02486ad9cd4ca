import type { FastifyRequest } from 'fastify';
import { settings } from '@/config/settings';
import { ApiError } from '../apiError';
import type { Domain } from '../domain';
import { find, type Query } from './find';
import { getIndex } from './hits';

/** The hosted search, in the protocol of its client. */
export const search: Domain = () => ({
  root(app) {
    app.post<{ Params: { index: string }; Body: Query }>(
      '/1/indexes/:index/query',
      async request => {
        checkKey(request);
        return runQuery(request, request.params.index, request.body);
      },
    );
    app.post<{ Body: { requests: (Query & { indexName: string })[] } }>(
      '/1/indexes/:all/queries',
      async request => {
        checkKey(request);
        const { requests } = request.body;
        return { results: requests.map(it => runQuery(request, it.indexName, it)) };
      },
    );
  },
});

function runQuery(request: FastifyRequest, indexName: string, query: Query) {
  const result = find(getIndex(request, indexName), query);
  const now = Date.now();
  // The index is cached, so whether an event is live is decided for each response.
  const hits = result.hits.map(hit =>
    hit.startDate && hit.endDate
      ? { ...hit, live: hit.startDate <= now && now < hit.endDate }
      : hit,
  );
  return { ...result, hits };
}

/** Browsers send the key in the query string, other clients in a header. */
function checkKey({ headers, query }: FastifyRequest) {
  const credentials = { ...headers, ...Object(query) };
  const { APP_ID, APP_KEY } = settings.search;
  if (
    credentials['x-algolia-application-id'] !== APP_ID ||
    credentials['x-algolia-api-key'] !== APP_KEY
  ) {
    throw new ApiError(403, 'FORBIDDEN', 'Invalid Application-ID or API key');
  }
}

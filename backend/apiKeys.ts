import type { FastifyInstance } from 'fastify';
import { settings } from '@/config/settings';
import { ApiError } from './apiError';
import { apiPath } from './dev/apiPath';

/** Every request to the API names the app by its key, as on the real platform. */
export function checkApiKeys(app: FastifyInstance) {
  const known = new Set<unknown>(Object.values(settings.api.keys));
  app.addHook('preHandler', async ({ url, headers }) => {
    if (!apiPath(url).version) return;
    const key = headers['x-api-key'];
    if (!key) throw new ApiError(401, 'MISSING_API_KEY', 'The header x-api-key is missing');
    if (!known.has(key)) throw new ApiError(403, 'WRONG_API_KEY', 'This API key is not known');
  });
}

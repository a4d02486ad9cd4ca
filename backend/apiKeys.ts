import type { FastifyInstance } from 'fastify';
import { settings } from '@/config/settings';
import { ApiError } from './apiError';
import { parseApiUrl } from './dev/parseApiUrl';

/** Requires a valid API key on every API request, as the real platform does. */
export function checkApiKeys(app: FastifyInstance) {
  const validKeys = new Set<unknown>(Object.values(settings.api.keys));
  app.addHook('preHandler', async ({ url, headers }) => {
    if (!parseApiUrl(url).version) return;
    const key = headers['x-api-key'];
    if (!key) throw new ApiError(401, 'MISSING_API_KEY', 'The header x-api-key is missing');
    if (!validKeys.has(key)) throw new ApiError(403, 'WRONG_API_KEY', 'Invalid API key');
  });
}

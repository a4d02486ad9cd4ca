import type { FastifyRequest } from 'fastify';
import { ApiError } from '../apiError';
import type { Domain } from '../domain';
import { getOrigin } from '../getOrigin';
import { brands, DEFAULT_REALM } from './brands';
import { getRealmLanguages, realmDocument } from './document';

/** Each realm's settings document, by its id or by the host of its web app. */
export const realms: Domain = () => ({
  v2(api) {
    const getDocument = (id: string, request: FastifyRequest) => {
      const brand = brands[id];
      if (!brand) throw new ApiError(404, 'REALM_NOT_FOUND', `Unknown realm: ${id}`);
      return realmDocument(id, brand, getOrigin(request));
    };
    api.get<{ Params: { realm: string } }>('/realm-settings/realm/:realm', async request =>
      getDocument(request.params.realm, request),
    );
    // All realms share one host locally, so a lookup by host returns the default realm.
    api.get('/realm-settings/domain/:host', async request => getDocument(DEFAULT_REALM, request));
  },
  root(app) {
    app.get('/__dev/realms', async () =>
      Object.entries(brands).map(([id, { name }]) => ({
        id,
        name,
        languages: getRealmLanguages(id),
      })),
    );
  },
});

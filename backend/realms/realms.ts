import type { FastifyRequest } from 'fastify';
import { settings } from '@/config/settings';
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
    // The device page opens the first: the build's realm, which may exist on a real backend only.
    app.get('/__dev/realms', async () =>
      [...new Set([settings.build.VELK_REALM, ...Object.keys(brands)])].map(id => ({
        id,
        name: brands[id]?.name ?? id,
        languages: getRealmLanguages(id),
      })),
    );
  },
});

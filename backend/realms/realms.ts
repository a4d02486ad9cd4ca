import type { FastifyRequest } from 'fastify';
import { ApiError } from '../apiError';
import type { Domain } from '../domain';
import { getOrigin } from '../getOrigin';
import { getRealmLanguages, realmDocument } from './document';
import { DEFAULT_REALM, identities } from './identities';

/** Each realm's settings document, by its id or by the host of its web app. */
export const realms: Domain = () => ({
  v2(api) {
    const answer = (id: string, request: FastifyRequest) => {
      const identity = identities[id];
      if (!identity) throw new ApiError(404, 'REALM_NOT_FOUND', `There is no realm ${id}`);
      return realmDocument(id, identity, getOrigin(request));
    };
    api.get<{ Params: { realm: string } }>('/realm-settings/realm/:realm', async request =>
      answer(request.params.realm, request),
    );
    // Every web app that this backend serves is on the one host, so the host names the home realm.
    api.get('/realm-settings/domain/:host', async request => answer(DEFAULT_REALM, request));
  },
  root(app) {
    app.get('/__dev/realms', async () =>
      Object.entries(identities).map(([id, { name }]) => ({
        id,
        name,
        languages: getRealmLanguages(id),
      })),
    );
  },
});

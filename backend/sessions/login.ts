import type { FastifyRequest } from 'fastify';
import type { Domain } from '../domain';

const realmOf = ({ headers }: FastifyRequest) => String(headers.realm ?? '');

/** Opens sessions and renews their tokens. */
export const login: Domain = ({ sessions }) => ({
  v2(api) {
    api.post('/login/guest/checkin', async request =>
      sessions.openForGuest(realmOf(request), request.ip),
    );
    api.post<{ Body?: { refreshToken?: string } }>('/token/refresh', async request =>
      sessions.refresh(request.body?.refreshToken ?? '', realmOf(request), request.ip),
    );
  },
});

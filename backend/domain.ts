import type { FastifyInstance } from 'fastify';
import type { Realtime } from './realtime/channels';
import type { Sessions } from './sessions/sessions';

export type ApiVersion = 'v1' | 'v2' | 'v3' | 'v4';

/** What the domains of one backend share. */
export interface BackendContext {
  realtime: Realtime;
  sessions: Sessions;
}

/**
 * A part of the backend: routes for each API version that it answers in, and `root` for what is not
 * the API. It is created anew for every backend and after every reset, so its state can be plain
 * variables beside the routes.
 */
export type Domain = (
  context: BackendContext,
) => Partial<Record<ApiVersion | 'root', (routes: FastifyInstance) => void>>;

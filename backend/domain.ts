import type { FastifyInstance } from 'fastify';
import type { Realtime } from './realtime/channels';
import type { Sessions } from './sessions/sessions';
import type { Simulator } from './simulator/simulator';

export type ApiVersion = 'v1' | 'v2' | 'v3' | 'v4';

/** The services that the domains of one backend share. */
export interface BackendContext {
  realtime: Realtime;
  sessions: Sessions;
  simulator: Simulator;
}

/**
 * Registers one area's routes, per API version and under `root` for paths outside the API.
 * A domain is called again after every reset, so it can keep its state in local variables.
 */
export type Domain = (
  context: BackendContext,
) => Partial<Record<ApiVersion | 'root', (routes: FastifyInstance) => void>>;

import type { FastifyRequest } from 'fastify';

/** Returns the origin that the client used, for building URLs that point back to this backend. */
export const getOrigin = ({ protocol, host }: FastifyRequest) => `${protocol}://${host}`;

import type { FastifyRequest } from 'fastify';

/** Where the backend was asked, for addresses that lead back to it. */
export const getOrigin = ({ protocol, host }: FastifyRequest) => `${protocol}://${host}`;

import type { FastifyRequest } from 'fastify';

/**
 * The address of a picture of a kind ("stadium", "face", "crest"…). The seed makes it one of its
 * own; a client writes the size that it wants in place of "original".
 */
export const pictureUrl = ({ protocol, host }: FastifyRequest, kind: string, seed: string) =>
  `${protocol}://${host}/pictures/original/${kind}/${encodeURIComponent(seed)}.jpg`;

import type { FastifyRequest } from 'fastify';
import { channels, films } from '../media/titles';
import { pictureUrl } from '../pictures/pictureUrl';

export interface Hit {
  id: number;
  type: 'VOD' | 'LIVE';
  title: string;
  description: string;
  thumbnailUrl: string;
}

/** Everything that can be found. */
export const hitsFor = (request: FastifyRequest): Hit[] =>
  [
    ...films.map(film => ({ ...film, type: 'VOD' as const })),
    ...channels.map(channel => ({ ...channel, type: 'LIVE' as const })),
  ].map(({ id, type, title, description, picture }) => ({
    id,
    type,
    title,
    description,
    thumbnailUrl: pictureUrl(request, picture, title),
  }));

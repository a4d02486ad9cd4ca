import type { FastifyInstance } from 'fastify';
import type { ApiVersion, Domain } from '../domain';
import { createAudience } from './audience';
import { events } from './routes/events';
import { guide } from './routes/guide';
import { items } from './routes/items';
import { lists } from './routes/lists';
import { playback } from './routes/playback';
import { sections } from './routes/sections';
import { watchlists } from './routes/watchlists';

/** What there is to watch: the sections of each realm, and everything that they list. */
export const catalogue: Domain = context => {
  const audience = createAudience(context.sessions);
  const parts = [sections, items, lists, events, guide, watchlists, playback].map(part =>
    part(audience, context),
  );
  const together = (version: ApiVersion | 'root') => (routes: FastifyInstance) => {
    for (const part of parts) part[version]?.(routes);
  };
  return {
    v2: together('v2'),
    v3: together('v3'),
    v4: together('v4'),
    root: together('root'),
  };
};

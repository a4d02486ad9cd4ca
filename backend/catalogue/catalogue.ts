/*
 * Creates one set of viewers from the context, passes it to each route set and offers the results
 * as one register function per API version, plus one for the root, so that all versions work on
 * the same viewers.
 */
import type { FastifyInstance } from 'fastify';
import type { ApiVersion, Domain } from '../domain';
import { beacons } from './routes/beacons';
import { events } from './routes/events';
import { guide } from './routes/guide';
import { items } from './routes/items';
import { lists } from './routes/lists';
import { playback } from './routes/playback';
import { sections } from './routes/sections';
import { watchlists } from './routes/watchlists';
import { createViewers } from './viewers';

/** The catalogue endpoints: each realm's sections and the content that they list. */
export const catalogue: Domain = context => {
  const viewers = createViewers(context);
  const routeSets = [sections, items, lists, events, guide, watchlists, playback, beacons].map(
    routeSet => routeSet(viewers, context),
  );
  const registerAll = (version: ApiVersion | 'root') => (routes: FastifyInstance) => {
    // A route set need not serve each version: where it has no entry, the optional call does
    // nothing.
    for (const routeSet of routeSets) routeSet[version]?.(routes);
  };
  return {
    v2: registerAll('v2'),
    v3: registerAll('v3'),
    v4: registerAll('v4'),
    root: registerAll('root'),
  };
};

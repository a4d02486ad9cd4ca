/*
 * Connects the football data to HTTP and to the simulator. A request for statistics, tables or the
 * calendar builds a new feed at the simulator's present minute, while annotations are computed
 * straight from the one match. The simulation is registered once and uses the same feed builder,
 * which reads the origin and language that the latest feed request left behind.
 */
import type { FastifyRequest } from 'fastify';
import { ApiError } from '../apiError';
import { getCatalogue, getRequestLanguage } from '../catalogue/catalogueCache';
import { itemsAfter, type Page } from '../catalogue/paging';
import type { Domain } from '../domain';
import { getOrigin } from '../getOrigin';
import { brands, DEFAULT_REALM } from '../realms/brands';
import { getAnnotations } from './annotations';
import { toCalendar } from './calendar';
import { createFeed } from './feed';
import { findMatch, getMatchState } from './season';
import { createSimulation } from './simulation';

interface ById {
  Params: { id: string };
}

/**
 * The first brand whose sport is football, or the default realm if there is none.
 */
const FOOTBALL_REALM =
  Object.keys(brands).find(realm => brands[realm]?.sport === 'football') ?? DEFAULT_REALM;
const PATH = '/external-table/football';
const noSuchMatch = () => new ApiError(404, 'NOT_FOUND', 'There is no such match');

/**
 * Match is a type parameter here, not the season's type, so fixtures and results can both be paged
 * although their fields differ.
 */
function toPage<Match>(matches: Match[], query: Page) {
  const { entries, paging } = itemsAfter(matches, query, 10);
  return { matches: entries, pagingResponse: paging };
}

/** The football realm's statistics, tables, fixtures and annotations, and its live matches. */
export const football: Domain = ({ sessions, simulator }) => {
  /** Messages belong to no request, so they use the image URLs and times of the latest one. */
  let client = { origin: '', language: 'en' };

  const getClock = () => simulator.getState().minutes;
  const getFeed = (clock: number) => {
    const { origin, language } = client;
    return createFeed({ origin, catalogue: getCatalogue(FOOTBALL_REALM, language, origin) }, clock);
  };
  // The client must be replaced before getFeed runs, because getFeed reads it. Nothing is awaited
  // in between, so no other request can slip in.
  function getRequestFeed(request: FastifyRequest) {
    client = { origin: getOrigin(request), language: getRequestLanguage(request, FOOTBALL_REALM) };
    return getFeed(getClock());
  }
  simulator.add(createSimulation(simulator, getFeed));

  return {
    v3(api) {
      // Called for its effect alone, as the user is thrown away. If it throws, the request ends
      // there and the route's handler does not run.
      api.addHook('preHandler', async request => void sessions.getUser(request));

      api.get(`${PATH}/standings`, async request => ({
        standings: getRequestFeed(request).getStandings(),
      }));
      // The next match stands apart from the paged list. Later pages carry lastSeen and get an
      // empty upNextMatches, so that match is not repeated.
      api.get<{ Querystring: Page }>(`${PATH}/stats/events`, async request => {
        const fixtures = getRequestFeed(request).getFixtures();
        return {
          upNextMatches: request.query.lastSeen ? [] : fixtures.slice(0, 1),
          upcomingMatches: toPage(fixtures.slice(1), request.query),
        };
      });
      api.get<{ Querystring: Page }>(`${PATH}/stats/results`, async request =>
        toPage(getRequestFeed(request).getResults(), request.query),
      );
      // Fastify prefers a fixed path to a parameter, so events and results are not taken for ids.
      api.get<ById>(`${PATH}/stats/:id`, async request => {
        const match = getRequestFeed(request).getMatch(request.params.id);
        if (!match) throw noSuchMatch();
        return match;
      });
    },

    root(app) {
      // Needs no feed, so it works out the state of one match and leaves the client as it was.
      app.get<ById>('/football/annotations/:id', async ({ params }) => {
        const match = findMatch(params.id);
        if (!match) throw noSuchMatch();
        return { annotations: getAnnotations(getMatchState(match, getClock()), simulator) };
      });
      app.get('/football/calendar.ics', async (request, reply) =>
        reply.type('text/calendar').send(toCalendar(getRequestFeed(request).getFixtures())),
      );
    },
  };
};

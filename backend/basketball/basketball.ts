import type { FastifyRequest } from 'fastify';
import { ApiError } from '../apiError';
import { getRequestTranslator } from '../catalogue/catalogueCache';
import { createTranslator } from '../catalogue/translate';
import type { Domain } from '../domain';
import { getOrigin } from '../getOrigin';
import { createResponses } from './feed';
import { CURRENT_ROUND, GAMES, type Game, getElapsed } from './league';
import type { Play } from './plays';
import { createSimulation } from './simulation';
import { getGameState } from './statistics';

interface PlayQuery {
  rpp?: string;
  lastSeen?: string;
  period?: string;
}

interface GameRoute {
  Params: { id: string };
  Querystring: PlayQuery;
}

const PATH = '/external-table/basketball/NBA';
const PAGE_SIZE = 50;

/**
 * Newest first. The cursor names the last play, so new plays do not shift the pages, and the
 * period, which the request for a next page does not repeat.
 */
function getPage(plays: Play[], query: PlayQuery) {
  const [period, last] = (query.lastSeen ?? query.period ?? '0').split(':').map(Number);
  const listed = plays.filter(play => !period || play.period === period).reverse();
  const start = last ? listed.findIndex(({ number }) => number === last) + 1 : 0;
  const end = start + (Number(query.rpp) || PAGE_SIZE);
  const page = listed.slice(start, end);
  const lastSeen = `${period}:${page.at(-1)?.number ?? 0}`;
  return { page, pagingResponse: { lastSeen, moreDataAvailable: end < listed.length } };
}

/** The basketball realm's match-ups, box scores, plays and scoreboard, and its live games. */
export const basketball: Domain = ({ sessions, simulator }) => {
  // A realtime channel has no language, so live plays use that of the latest request.
  let translate = createTranslator('en');
  simulator.add(createSimulation(simulator, text => translate(text)));

  function describe(game: Game, request: FastifyRequest) {
    translate = getRequestTranslator(request);
    const state = getGameState(game, getElapsed(game, simulator.getState().minutes));
    return { plays: state.plays, ...createResponses(state, getOrigin(request), translate) };
  }
  function getGame(request: FastifyRequest<GameRoute>) {
    const game = GAMES.find(({ id }) => id === request.params.id);
    if (!game) throw new ApiError(404, 'NOT_FOUND', 'There is no such game');
    return describe(game, request);
  }

  return {
    v4(api) {
      api.addHook('preHandler', async request => void sessions.getUser(request));

      api.get<GameRoute>(`${PATH}/games/:id/matchup`, async request => {
        const { getMatchScore, gameInfo } = getGame(request);
        return { matchScore: getMatchScore(), gameInfo };
      });
      api.get<GameRoute>(`${PATH}/games/:id/boxscore`, async request => {
        const { getBoxScore, gameInfo } = getGame(request);
        return { boxScore: getBoxScore(), gameInfo };
      });
      api.get<GameRoute>(`${PATH}/games/:id/playbyplay`, async request => {
        const { plays, toPlay, gameInfo } = getGame(request);
        const { page, pagingResponse } = getPage(plays, request.query);
        return { playByPlayActions: page.map(toPlay), pagingResponse, gameInfo };
      });
      // The app only requests its own today, which is always the current round's day.
      api.get(`${PATH}/scoreboard`, async request =>
        GAMES.filter(({ round }) => round === CURRENT_ROUND).map(
          game => describe(game, request).scoreboardEntry,
        ),
      );
    },
  };
};

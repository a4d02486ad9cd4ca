/*
 * Connects the golf tournament to the backend: it adds the live simulation to the simulator and
 * registers the routes for leaderboards, scorecards and flag images. Answers about play are
 * computed at request time from the simulator's clock, the same clock that drives the published
 * updates, so the two agree. The v4 routes go through a session lookup first, while the flag route
 * on the root app has no such hook.
 */
import { ApiError } from '../apiError';
import { itemsAfter, type Page } from '../catalogue/paging';
import type { Domain } from '../domain';
import { render } from '../images/render';
import { drawFlag } from './flags';
import { getLeaderboard, type Standing, withChances } from './leaderboard';
import { createSimulation } from './simulation';
import { FIELD, getRounds, TOURNAMENT_ID } from './tournament';

const PATH = '/external-table/golf';
const notFound = (subject: string) => new ApiError(404, 'NOT_FOUND', `There is no such ${subject}`);

/** The golf realm's leaderboard, scorecards and flags, and its live round. */
export const golf: Domain = ({ sessions, simulator }) => {
  const getClock = () => simulator.getState().minutes;
  simulator.add(createSimulation(simulator));

  return {
    v4(api) {
      api.addHook('preHandler', async request => void sessions.getUser(request));

      // Both leaderboards share paging and checks and differ in toPlayer, which is applied after
      // paging and so converts just the requested page.
      const serveLeaderboard = (suffix: string, toPlayer: (standing: Standing) => object) =>
        api.get<{ Params: { id: string }; Querystring: Page }>(
          `${PATH}/leaderboard/:id${suffix}`,
          async ({ params, query }) => {
            if (!['current', TOURNAMENT_ID].includes(params.id)) throw notFound('tournament');
            // The ranking is rebuilt for each request, so golfers may have changed places between
            // one page and the next.
            const { entries, paging } = itemsAfter(getLeaderboard(getClock()), query);
            return { players: entries.map(toPlayer), paging };
          },
        );
      serveLeaderboard('', ({ score }) => score);
      serveLeaderboard('/probabilities', withChances);

      api.get<{ Params: { tournament: string; id: string } }>(
        `${PATH}/scorecard/:tournament/:id`,
        async ({ params: { tournament, id } }) => {
          // Unlike the leaderboard, this route doesn't accept "current" as the tournament.
          const entry = FIELD.find(({ golfer }) => golfer.id === id);
          if (!entry || tournament !== TOURNAMENT_ID) throw notFound('scorecard');
          const rounds = getRounds(entry, getClock());
          return { playerRef: { id }, tournamentRef: { id: tournament }, rounds };
        },
      );
    },

    root(app) {
      app.get<{ Params: { name: string } }>(
        '/assets/img/flags/PNG/2x/:name',
        async ({ params }, reply) => {
          const flag = drawFlag(params.name.replace('@2x.png', ''));
          if (!flag) throw notFound('flag');
          reply.type('image/png').header('cache-control', 'public, max-age=86400');
          // Twice the canvas gives 60 by 44, in keeping with the 2x in the path.
          return render(flag, { width: 2 * flag.width, height: 2 * flag.height });
        },
      );
    },
  };
};

import { apiConfig } from '@/config/api';
import type { Translate } from '../catalogue/translate';
import type { BackendContext } from '../domain';
import type { Simulation } from '../simulator/simulator';
import { toPlayMessage, toStateMessages } from './feed';
import { CURRENT_ROUND, GAMES, type Game, getElapsed } from './league';
import { getPlays } from './plays';
import { getGameState } from './statistics';

const TODAY = GAMES.filter(({ round }) => round === CURRENT_ROUND);

/** Plays the current round's games. */
export function createSimulation(
  { realtime, simulator }: BackendContext,
  translate: Translate,
): Simulation {
  const publish = ({ id }: Game, message?: object) =>
    realtime.publish(
      `${apiConfig.realm}_prod_basketball_live_stats_${id}`,
      JSON.stringify({ message: { version: 1, ...message } }),
    );

  return {
    advance(from, to) {
      for (const game of TODAY) {
        const [before, now] = [getElapsed(game, from), getElapsed(game, to)];
        if (now <= 0 || now === before) continue;
        const state = getGameState(game, now);
        for (const play of state.plays.slice(getPlays(game, before).length)) {
          publish(game, toPlayMessage(game, play, translate));
        }
        for (const message of toStateMessages(state)) publish(game, message);
      }
    },

    /** Loops over the main game's last five minutes. One message in 25 is a play. */
    publishLoad(count) {
      const [game] = TODAY;
      if (!game) return;
      const state = getGameState(
        game,
        getElapsed(game, simulator.getState().minutes) - 300 + (count % 300),
      );
      const play = state.plays.at(-1);
      publish(
        game,
        play && count % 25 === 24
          ? toPlayMessage(game, play, translate)
          : toStateMessages(state)[count % 3],
      );
    },
  };
}

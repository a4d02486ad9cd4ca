/*
 * Turns the progress of a simulated clock into live-statistics messages, published on one channel
 * per game. Both entry points convert clock time to a game's elapsed seconds, rebuild the game
 * state from that number and wrap what the feed functions make of it. No progress is kept between
 * calls.
 */
import { apiConfig } from '@/config/api';
import type { Translate } from '../catalogue/translate';
import type { Publication, Simulation, Simulator } from '../simulator/simulator';
import { toPlayMessage, toStateMessages } from './feed';
import { CURRENT_ROUND, GAMES, type Game, getElapsed } from './league';
import { getGameState } from './statistics';

const TODAY = GAMES.filter(({ round }) => round === CURRENT_ROUND);

const toPublication = ({ id }: Game, message?: object): Publication => ({
  channel: `${apiConfig.realm}_prod_basketball_live_stats_${id}`,
  message: { message: { version: 1, ...message } },
});

/** Plays the current round's games. */
export const createSimulation = (simulator: Simulator, translate: Translate): Simulation => ({
  advance: (from, to) =>
    TODAY.flatMap(game => {
      const [start, end] = [getElapsed(game, from), getElapsed(game, to)];
      // Skips a game that has not begun by `to`, or whose elapsed time did not move in this step.
      if (end <= 0 || end === start) return [];
      const [before, now] = [getGameState(game, start), getGameState(game, end)];
      // Compares by object identity, so getPlays has to return the same play objects on both
      // calls; fresh copies would announce old plays again.
      const plays = now.plays.filter(play => !before.plays.includes(play));
      return [
        ...plays.map(play => toPlayMessage(game, play, translate)),
        ...toStateMessages(before, now),
      ].map(message => toPublication(game, message));
    }),

  /** Loops over the main game's last five minutes. One message in 25 is a play. */
  getLoad(count) {
    const [game] = TODAY;
    if (!game) throw new Error('There is no game today');
    // With 1000 seconds elapsed, counts 0 to 299 run from 700 to 999, and count 300 is back at
    // 700.
    const elapsed = getElapsed(game, simulator.getState().minutes) - 300 + (count % 300);
    const state = getGameState(game, elapsed);
    const play = state.plays.at(-1);
    return toPublication(
      game,
      play && count % 25 === 24
        ? toPlayMessage(game, play, translate)
        : toStateMessages(undefined, state)[count % 3],
    );
  },
});

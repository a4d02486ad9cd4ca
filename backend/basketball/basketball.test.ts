/*
 * Guards the link between the league, which fixes each final score in advance, and the invented
 * plays that must add up to it, by reading the games at their last second.
 */
import { SIDES } from '../simulator/sides';
import { GAME_LENGTH, GAMES } from './league';
import { getGameState } from './statistics';

test('every game ends on the score in its title, and its statistics add up to it', () => {
  for (const game of GAMES) {
    const state = getGameState(game, GAME_LENGTH);
    expect(state.score).toEqual(game.finalScore);
    for (const side of SIDES) {
      const { periods, statistics } = state.getTeam(side);
      const byPeriod = periods.reduce((sum, { score }) => sum + score, 0);
      expect([statistics.points, byPeriod]).toEqual([state.score[side], state.score[side]]);
    }
  }
});

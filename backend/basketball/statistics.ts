/*
 * Derives the whole state of a basketball game from its list of plays up to a given second. Plays
 * carry credits, pairs of a player and a counted action; filtering these by player or roster and
 * counting them gives the statistics. Scores, periods and playing time are read from the plays
 * themselves, so nothing has to be updated as the clock moves.
 */
import type { Side } from '../simulator/sides';
import { type Game, type Player, QUARTER } from './league';
import { type Count, getPlays } from './plays';

/**
 * 125 seconds become PT2M05.00S.
 */
export const toDuration = (seconds: number) =>
  `PT${Math.floor(seconds / 60)}M${String(seconds % 60).padStart(2, '0')}.00S`;

/**
 * Without attempts it divides by 1 and gives 0 instead of NaN; 1 of 3 gives 0.333.
 */
const ratio = (made: number, attempted: number) => Number((made / (attempted || 1)).toFixed(3));

function toStatistics(credits: Count[]) {
  const count = (name: Count) => credits.filter(credit => credit === name).length;
  const shots = (kind: 'fieldGoals' | 'threePointers' | 'freeThrows') => {
    const [made, attempted] = [count(`${kind}Made`), count(`${kind}Attempted`)];
    return { made, attempted, percentage: ratio(made, attempted) };
  };
  // The points formula counts a three as a field goal plus one, so such a shot needs both credits:
  // 2 + 1 = 3.
  return {
    assists: count('assists'),
    blocks: count('blocks'),
    blocksReceived: count('blocksReceived'),
    defensiveRebounds: count('defensiveRebounds'),
    offensiveRebounds: count('offensiveRebounds'),
    totalRebounds: count('defensiveRebounds') + count('offensiveRebounds'),
    personalFouls: count('personalFouls'),
    steals: count('steals'),
    turnovers: count('turnovers'),
    points: 2 * count('fieldGoalsMade') + count('threePointersMade') + count('freeThrowsMade'),
    fieldGoals: shots('fieldGoals'),
    threes: shots('threePointers'),
    freeThrows: shots('freeThrows'),
  };
}
export type Statistics = ReturnType<typeof toStatistics>;

/** A game after `elapsed` game seconds. */
export function getGameState(game: Game, elapsed: number) {
  const plays = getPlays(game, elapsed);
  // Rounding up keeps the last second in its quarter: at exactly QUARTER seconds the period is 1
  // with 0 seconds left. Up to second 0 the period is 0.
  const period = Math.max(0, Math.ceil(elapsed / QUARTER));
  const credits = plays.flatMap(play => play.credits ?? []);
  const getStatistics = (players: Player[]) =>
    toStatistics(credits.filter(([player]) => players.includes(player)).map(([, count]) => count));
  // Takes the running score of the last play up to that quarter. A quarter not yet reached
  // therefore repeats the previous total, and its difference below is 0.
  const getScoreAfter = (side: Side, quarter: number) =>
    plays.findLast(play => play.period <= quarter)?.score[side] ?? 0;

  function getPlayer(player: Player, side: Side) {
    let [seconds, plusMinusPoints] = [0, 0];
    for (const [index, { onCourt, at, points = 0, side: scorer }] of plays.entries()) {
      if (!onCourt.includes(player)) continue;
      // The line-up of a play holds until the next play, or until `elapsed` for the last one:
      // plays at 10 and 34 add 24 seconds to those on court at 10.
      seconds += (plays[index + 1]?.at ?? elapsed) - at;
      plusMinusPoints += scorer === side ? points : -points;
    }
    return {
      player,
      plusMinusPoints,
      timePlayed: toDuration(seconds),
      statistics: getStatistics([player]),
    };
  }

  return {
    game,
    elapsed,
    plays,
    period,
    secondsLeft: period > 0 ? period * QUARTER - elapsed : 0,
    score: plays.at(-1)?.score ?? { home: 0, away: 0 },
    getPlayers: (side: Side) => game[side].roster.map(player => getPlayer(player, side)),
    getTeam: (side: Side) => ({
      statistics: getStatistics(game[side].roster),
      periods: [1, 2, 3, 4].map(quarter => ({
        type: 'REGULAR',
        score: getScoreAfter(side, quarter) - getScoreAfter(side, quarter - 1),
      })),
    }),
  };
}
export type GameState = ReturnType<typeof getGameState>;

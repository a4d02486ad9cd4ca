import { isDeepStrictEqual } from 'node:util';
import { apiConfig } from '@/config/api';
import type { BackendContext } from '../domain';
import type { Simulation } from '../simulator/simulator';
import { getLeaderboard, type Standing, toParText, withChances } from './leaderboard';
import { getPlayed, getRounds, getTotal, TOURNAMENT_ID } from './tournament';

const CHANNEL = `${apiConfig.realm}_prod_golf_live_stats_${TOURNAMENT_ID}`;

/** Plays the third round. */
export function createSimulation({ realtime, simulator }: BackendContext): Simulation {
  const publish = (message: object) => realtime.publish(CHANNEL, JSON.stringify({ message }));

  function publishScores(leaderboardPlayerScores: object[]) {
    if (leaderboardPlayerScores.length === 0) return;
    publish({ statType: 'LEADERBOARD_SCORE', leaderboardPlayerScores });
  }
  // The whole record is sent, because the app lists a golfer whom it has not fetched yet.
  function publishChances(standings: Standing[]) {
    if (standings.length === 0) return;
    publish({
      statType: 'LEADERBOARD_PROBABILITY',
      leaderboardPlayerProbabilities: standings.map(withChances),
    });
  }

  return {
    advance(from, to) {
      const before = new Map(getLeaderboard(from).map(standing => [standing.entry, standing]));
      const after = getLeaderboard(to);
      const getChanged = (part: 'score' | 'chances') =>
        after.filter(now => !isDeepStrictEqual(now[part], before.get(now.entry)?.[part]));

      publishScores(getChanged('score').map(({ score }) => score));
      publishChances(getChanged('chances'));
      for (const { entry } of after) {
        if (getPlayed(entry, from).length === getPlayed(entry, to).length) continue;
        const externalSources = [{ id: entry.golfer.id }];
        publish({ statType: 'SCORECARD', externalSources, rounds: getRounds(entry, to) });
      }
    },

    /** Four in five give one golfer a stroke more or less, which moves him; the fifth sends chances. */
    publishLoad(count) {
      const { minutes } = simulator.getState();
      const playing = getLeaderboard(minutes).filter(({ entry }) => entry.today);
      if (count % 5 === 4) return publishChances(playing.slice(0, 10));
      const standing = playing[count % playing.length];
      if (!standing) return;
      const change = Math.floor(count / playing.length) % 2 === 0 ? 1 : -1;
      const { entry, score } = standing;
      const parScore = toParText(getTotal(entry, minutes) + change);
      const rankOrder = Math.min(playing.length, score.rankOrder + change * (count % 3));
      publishScores([{ ...score, parScore, rankOrder }]);
    },
  };
}

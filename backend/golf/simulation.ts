import { isDeepStrictEqual } from 'node:util';
import { apiConfig } from '@/config/api';
import type { BackendContext } from '../domain';
import { getChanges } from '../simulator/getChanges';
import type { Simulation } from '../simulator/simulator';
import { getLeaderboard, type Standing, toParText } from './leaderboard';
import { getPlayed, getRounds, getTotal, TOURNAMENT_ID } from './tournament';

const CHANNEL = `${apiConfig.realm}_prod_golf_live_stats_${TOURNAMENT_ID}`;

const toUpdate = ({ score: { playerRef, tournamentRef } }: Standing, fields: object) => ({
  playerRef,
  tournamentRef,
  ...fields,
});

/** Plays the third round. */
export function createSimulation({ realtime, simulator }: BackendContext): Simulation {
  const publish = (message: object) => realtime.publish(CHANNEL, JSON.stringify({ message }));

  function publishScores(leaderboardPlayerScores: object[]) {
    if (leaderboardPlayerScores.length === 0) return;
    publish({ statType: 'LEADERBOARD_SCORE', leaderboardPlayerScores });
  }
  function publishChances(standings: Standing[]) {
    if (standings.length === 0) return;
    publish({
      statType: 'LEADERBOARD_PROBABILITY',
      leaderboardPlayerProbabilities: standings.map(it => toUpdate(it, it.chances)),
    });
  }

  return {
    advance(from, to) {
      const before = new Map(getLeaderboard(from).map(standing => [standing.entry, standing]));
      const after = getLeaderboard(to);

      publishScores(
        after.flatMap(standing => {
          const changes = getChanges(before.get(standing.entry)?.score ?? {}, standing.score);
          return changes ? toUpdate(standing, changes) : [];
        }),
      );
      publishChances(
        after.filter(({ entry, chances }) => getChanges(before.get(entry)?.chances ?? {}, chances)),
      );
      for (const { entry } of after) {
        if (isDeepStrictEqual(getPlayed(entry, from), getPlayed(entry, to))) continue;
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
      const parScore = toParText(getTotal(standing.entry, minutes) + change);
      const rankOrder = Math.min(playing.length, standing.score.rankOrder + change * (count % 3));
      publishScores([toUpdate(standing, { parScore, rankOrder })]);
    },
  };
}

import { isDeepStrictEqual } from 'node:util';
import { apiConfig } from '@/config/api';
import type { BackendContext } from '../domain';
import { SIDES, type Side } from '../simulator/sides';
import type { Simulation } from '../simulator/simulator';
import { getAnnotationChannel, getAnnotations } from './annotations';
import { type Feed, getExternalSources, getMatchUpdate } from './feed';
import {
  CURRENT_ROUND,
  getMatchState,
  getSeason,
  hasStarted,
  MATCHES,
  type Match,
  TARN_LEAGUE,
} from './season';
import { getTable } from './tables';
import { getStatistics, getTeamUpdate, toTeamData } from './teamStats';

const CHANNEL = `${apiConfig.realm}_prod_live_stats`;

const LIVE_MATCHES = MATCHES.filter(match => match.round === CURRENT_ROUND && hasStarted(match));

const toTeamMessage = (match: Match, side: Side, stats: object) => ({
  statType: 'TEAM',
  externalSources: getExternalSources(match),
  [`${side}TeamStats`]: stats,
});

/** Plays the current round's live matches. */
export function createSimulation(
  { realtime, simulator }: BackendContext,
  getFeed: (clock: number) => Feed,
): Simulation {
  const publish = (message: object) => realtime.publish(CHANNEL, JSON.stringify({ message }));

  /** Every message that describes the round at one reading of the clock, always in the same order. */
  const getMessages = (clock: number) => [
    ...LIVE_MATCHES.map(match => getMatchState(match, clock)).flatMap(match => [
      { statType: 'MATCH', ...getMatchUpdate(match) },
      ...SIDES.map(side => toTeamMessage(match, side, getTeamUpdate(match, side))),
    ]),
    { statType: 'LIVE_SCORES', liveScores: getFeed(clock).getLiveScores() },
    ...getTable(getSeason(clock), TARN_LEAGUE).map(row => ({
      statType: 'TEAM_STANDING',
      teamStanding: { ...row, competitionRef: { id: TARN_LEAGUE.id } },
    })),
  ];

  return {
    advance(from, to) {
      const before = getMessages(from);
      for (const [index, message] of getMessages(to).entries()) {
        if (!isDeepStrictEqual(message, before[index])) publish(message);
      }
      for (const match of LIVE_MATCHES) {
        const getSoFar = (clock: number) => getAnnotations(getMatchState(match, clock), simulator);
        const upsert = getSoFar(to).slice(getSoFar(from).length);
        if (upsert.length > 0)
          realtime.publish(getAnnotationChannel(match), JSON.stringify({ upsert }));
      }
    },

    /** Four in five change the main match's touches; the fifth repeats a message of any kind. */
    publishLoad(count) {
      const { minutes } = simulator.getState();
      const [main] = LIVE_MATCHES;
      if (!main || count % 5 === 4) {
        const messages = getMessages(minutes);
        return publish(messages[Math.floor(count / 5) % messages.length] ?? {});
      }
      const match = getMatchState(main, minutes);
      const side = count % 2 === 0 ? 'home' : 'away';
      const TOUCHES = getStatistics(match, side).TOUCHES + count + 1;
      publish(
        toTeamMessage(match, side, {
          ...getTeamUpdate(match, side),
          matchTeamData: toTeamData({ TOUCHES }),
        }),
      );
    },
  };
}

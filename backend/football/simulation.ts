/*
 * Works out which messages to publish as the simulator's clock moves on. Each step compares the
 * state of the current round at two clock readings and sends only the differences: statistics,
 * live scores and table rows on one common channel, annotations on a channel for each match. No
 * earlier state is kept, because both readings can be computed again from the clock. A second
 * entry point makes messages for a load test from the same parts.
 */
import { apiConfig } from '@/config/api';
import { getAdded, getChanges } from '../simulator/getChanges';
import { SIDES } from '../simulator/sides';
import type { Publication, Simulation, Simulator } from '../simulator/simulator';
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
import { getPlayerUpdates, getStatistics, getTeamUpdate, toTeamData } from './teamStats';

const CHANNEL = `${apiConfig.realm}_prod_live_stats`;

/**
 * These are the scripts, not states, so one list serves for every reading of the clock.
 */
const TODAY = MATCHES.filter(match => match.round === CURRENT_ROUND);

const toPublication = (message: object): Publication => ({
  channel: CHANNEL,
  message: { message },
});

/** What has changed between two readings of the clock; without the first, everything. */
function getMatchMessages(match: Match, from: number | undefined, to: number) {
  const before = from === undefined ? undefined : getMatchState(match, from);
  const now = getMatchState(match, to);
  const externalSources = getExternalSources(match);
  // Comes back empty when nothing has changed, and the message is then left out.
  const matchData = getChanges(before && getMatchUpdate(before), getMatchUpdate(now));
  // Before the kick-off there are no statistics to compare with. In the step that crosses it,
  // played is undefined, so the first statistics go out in full.
  const played = before && hasStarted(before) ? before : undefined;
  const sides = (hasStarted(now) ? SIDES : []).flatMap(side => {
    const team = getChanges(played && getTeamUpdate(played, side), getTeamUpdate(now, side));
    const players = getAdded(played && getPlayerUpdates(played, side), getPlayerUpdates(now, side));
    return [
      ...(team ? [{ statType: 'TEAM', [`${side}TeamStats`]: team }] : []),
      ...players.map(player => ({
        statType: 'PLAYER',
        [`${side}TeamStats`]: { players: [player] },
      })),
    ];
  });
  // Every message names its match, since all matches share the channel.
  return [...(matchData ? [{ statType: 'MATCH', ...matchData }] : []), ...sides].map(message => ({
    ...message,
    externalSources,
  }));
}

/** Plays the current round's matches. */
export function createSimulation(
  simulator: Simulator,
  getFeed: (clock: number) => Feed,
): Simulation {
  const getScores = (clock: number) => getFeed(clock).getScoreUpdates();
  // The table needs the whole season, not just the current round.
  const getRows = (clock: number) => getTable(getSeason(clock), TARN_LEAGUE);

  function getMessages(from: number | undefined, to: number) {
    const competition = { competitionRef: { id: TARN_LEAGUE.id } };
    // An empty list stands for the missing first reading, so every score and row counts as added.
    const matchLiveScores = getAdded(from === undefined ? [] : getScores(from), getScores(to));
    const rows = getAdded(from === undefined ? [] : getRows(from), getRows(to));
    return [
      ...TODAY.flatMap(match => getMatchMessages(match, from, to)),
      ...(matchLiveScores.length > 0
        ? [{ statType: 'LIVE_SCORES', liveScores: [{ competition, matchLiveScores }] }]
        : []),
      ...rows.map(row => ({ statType: 'TEAM_STANDING', teamStanding: { ...row, ...competition } })),
    ];
  }

  function getAnnotationUpdates(match: Match, from: number, to: number): Publication[] {
    const [before, now] = [from, to].map(clock =>
      getAnnotations(getMatchState(match, clock), simulator),
    );
    const upsert = getAdded(before, now ?? []);
    // An annotation is withdrawn when its id is gone. The goal of minute 54 only changes its
    // scorer and keeps its id, so it stays. The own goal moved from 65 to 66 changes its id, so
    // the old one is deleted as the new one arrives.
    const withdrawn = (before ?? []).filter(({ id }) => !now?.some(it => it.id === id));
    // A step without changes sends nothing on this channel.
    if (upsert.length + withdrawn.length === 0) return [];
    const message = { upsert, delete: withdrawn.map(({ id }) => ({ id })) };
    return [{ channel: getAnnotationChannel(match), message }];
  }

  return {
    advance: (from, to) => [
      ...getMessages(from, to).map(toPublication),
      ...TODAY.flatMap(match => getAnnotationUpdates(match, from, to)),
    ],

    /** Four in five change the main match's touches; the fifth repeats a message of any kind. */
    getLoad(count) {
      const { minutes } = simulator.getState();
      const [main] = TODAY;
      // Counts 4, 9 and 14 take the messages at 0, 1 and 2, and the remainder starts again from
      // the first after the last. Leaving out the first reading gives a full set to choose from,
      // even when the clock stands still.
      if (!main || count % 5 === 4) {
        const messages = getMessages(undefined, minutes);
        return toPublication(messages[Math.floor(count / 5) % messages.length] ?? {});
      }
      const match = getMatchState(main, minutes);
      // Even counts go to the home side and odd ones to the away side.
      const side = count % 2 === 0 ? 'home' : 'away';
      // Adding the count makes successive messages differ although the minute may not move: count
      // 0 adds 1, count 2 adds 3. The capitals are needed because the variable's name becomes the
      // statistic's key in toTeamData.
      const TOUCHES = getStatistics(match, side).TOUCHES + count + 1;
      return toPublication({
        statType: 'TEAM',
        externalSources: getExternalSources(main),
        [`${side}TeamStats`]: { matchTeamData: toTeamData({ TOUCHES }) },
      });
    },
  };
}

/*
 * Turns the passing of simulated time into messages for the live golf channel. Standings are a
 * function of the clock, so advance computes them at both ends of a step and publishes the
 * differences, with no state of its own. Score updates carry the changed fields, whereas chances
 * and scorecards are sent whole. getLoad instead invents updates around the current standings,
 * without altering the tournament.
 */
import { isDeepStrictEqual } from 'node:util';
import { apiConfig } from '@/config/api';
import { getChanges } from '../simulator/getChanges';
import type { Publication, Simulation, Simulator } from '../simulator/simulator';
import { getLeaderboard, type Standing, toParText } from './leaderboard';
import { getPlayed, getRounds, getTotal, TOURNAMENT_ID } from './tournament';

const CHANNEL = `${apiConfig.realm}_prod_golf_live_stats_${TOURNAMENT_ID}`;

/**
 * The three kinds of message share one channel, and statType tells them apart.
 */
const toPublication = (statType: string, fields: object): Publication => ({
  channel: CHANNEL,
  message: { message: { statType, ...fields } },
});

/**
 * Adds the ids, because a set of changed fields alone doesn't say whose they are.
 */
const toUpdate = ({ score: { playerRef, tournamentRef } }: Standing, fields: object) => ({
  playerRef,
  tournamentRef,
  ...fields,
});
const toScores = (leaderboardPlayerScores: object[]) =>
  toPublication('LEADERBOARD_SCORE', { leaderboardPlayerScores });
const toChances = (standings: Standing[]) =>
  toPublication('LEADERBOARD_PROBABILITY', {
    leaderboardPlayerProbabilities: standings.map(it => toUpdate(it, it.chances)),
  });

/** Plays the third round. */
export const createSimulation = (simulator: Simulator): Simulation => ({
  advance(from, to) {
    // Keyed by the entry object, which works because each leaderboard is built from the same FIELD
    // entries.
    const before = new Map(getLeaderboard(from).map(standing => [standing.entry, standing]));
    const after = getLeaderboard(to);
    const scores = after.flatMap(standing => {
      const changes = getChanges(before.get(standing.entry)?.score, standing.score);
      return changes ? toUpdate(standing, changes) : [];
    });
    // The changes serve as a filter here; toChances then sends all three chances of each golfer
    // who passes.
    const chances = after.filter(it => getChanges(before.get(it.entry)?.chances, it.chances));
    // getPlayed may build a new array at each call, so the contents are compared. This also
    // catches a corrected score, where the number of holes stays the same.
    const scorecards = after.filter(
      ({ entry }) => !isDeepStrictEqual(getPlayed(entry, from), getPlayed(entry, to)),
    );
    return [
      ...(scores.length > 0 ? [toScores(scores)] : []),
      ...(chances.length > 0 ? [toChances(chances)] : []),
      ...scorecards.map(({ entry }) =>
        toPublication('SCORECARD', {
          externalSources: [{ id: entry.golfer.id }],
          rounds: getRounds(entry, to),
        }),
      ),
    ];
  },

  /** Four in five give one golfer a stroke more or less, which moves him; the fifth sends chances. */
  getLoad(count) {
    const { minutes } = simulator.getState();
    const playing = getLeaderboard(minutes).filter(({ entry }) => entry.today);
    // Successive counts walk through the golfers. With nobody playing, the remainder is NaN and
    // standing is undefined, which leads to the chances branch.
    const standing = playing[count % playing.length];
    if (!standing || count % 5 === 4) return toChances(playing.slice(0, 10));
    // The sign flips after each pass through the field: with 70 golfers, counts 0 to 69 add a
    // stroke and 70 to 139 take one off.
    const change = Math.floor(count / playing.length) % 2 === 0 ? 1 : -1;
    // The change applies to the real total each time, so invented strokes don't pile up.
    const parScore = toParText(getTotal(standing.entry, minutes) + change);
    const rankOrder = Math.min(playing.length, standing.score.rankOrder + change * (count % 3));
    return toScores([toUpdate(standing, { parScore, rankOrder })]);
  },
});

/*
 * Ranks the field at a given clock reading and estimates each golfer's chances. Totals are
 * computed first, then sorted by status and strokes, and the sorted list gives the places, ties
 * and chances. Scores and chances stay in separate objects so that the simulation can compare and
 * publish them separately; withChances joins them for the route that serves both.
 */
import { MINUTE } from '../durations';
import {
  type Entry,
  FIELD,
  getPlayed,
  getTotal,
  HOLE_COUNT,
  sum,
  TOURNAMENT_ID,
} from './tournament';

/**
 * The position in this list is the sort order. A status missing from it would get -1 and sort to
 * the top.
 */
const STATUS_ORDER = ['PLAYING', 'CUT', 'WITHDRAW'];

/** Tee times count from the backend's start, whatever the simulator's speed. */
const startTime = Math.floor(Date.now() / (5 * MINUTE)) * 5 * MINUTE;

/**
 * Zero is falsy and becomes "E"; negative scores bring their own sign.
 */
export const toParText = (score: number) => (score > 0 ? `+${score}` : String(score || 'E'));

/**
 * Golfers without a third round get an empty object, which adds no fields when spread.
 */
function getProgress(entry: Entry, clock: number) {
  if (!entry.today) return {};
  const { teeMinute, startHole } = entry.today;
  const played = getPlayed(entry, clock);
  // Wraps past the last hole: starting at 10, nine holes played end at 18 and ten end at 1. With
  // no holes played the result has no meaning and goes unused.
  const lastHole = ((startHole + played.length - 2) % HOLE_COUNT) + 1;
  return {
    roundTeeTime: new Date(startTime + teeMinute * MINUTE).toISOString(),
    roundStartHole: startHole,
    ...(played.length > 0 && {
      roundParScore: toParText(sum(played)),
      completedHole: played.length === HOLE_COUNT ? 'F' : String(lastHole),
      statsHoleNumber: lastHole,
    }),
  };
}

/** Every golfer's score and chances at a reading of the simulator's clock, in rank order. */
export function getLeaderboard(clock: number) {
  const standings = FIELD.map(entry => ({ entry, total: getTotal(entry, clock) })).sort(
    (a, b) =>
      STATUS_ORDER.indexOf(a.entry.status) - STATUS_ORDER.indexOf(b.entry.status) ||
      a.total - b.total,
  );
  // Golfers playing today sort first, so this ascending list lines up with the top of the
  // standings.
  const totals = standings.filter(({ entry }) => entry.today).map(({ total }) => total);
  // Lower totals weigh more: one stroke fewer multiplies the weight by about 1.7.
  const getWeight = (total: number) => Math.exp(-total / 1.9);
  const allWeights = sum(totals.map(getWeight));
  const tenth = totals[9] ?? 0;

  return standings.map(({ entry, total }, index) => {
    const { golfer, status, today } = entry;
    // For totals -9, -7, -7, -5, both golfers on -7 find index 1 and get T2, because the next
    // total is equal; the one on -5 is 4.
    const place = totals.indexOf(total) + 1;
    const isTied = totals[place] === total;
    // Rounding to three decimals also keeps tiny shifts from counting as changes in the
    // simulation. A total level with the tenth gives a top ten chance of 0.385.
    const chance = (value: number) => (today ? Number(value.toFixed(3)) : 0);
    return {
      entry,
      score: {
        playerRef: { id: golfer.id },
        tournamentRef: { id: TOURNAMENT_ID },
        firstName: golfer.firstName,
        lastName: golfer.lastName,
        nationalities: [golfer.nationality],
        status,
        rankOrder: index + 1,
        rank: today ? `${isTied ? 'T' : ''}${place}` : '',
        parScore: toParText(total),
        ...getProgress(entry, clock),
      },
      chances: {
        probabilityWin: chance(getWeight(total) / allWeights),
        probabilityTop10: chance(1 / (1 + Math.exp((total - tenth + 0.7) / 1.5))),
        probabilityCut: chance(1),
      },
    };
  });
}

export type Standing = ReturnType<typeof getLeaderboard>[number];

export const withChances = ({ score, chances }: Standing) => ({ ...score, ...chances });

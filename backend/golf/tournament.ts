import { createRandom } from '../random';
import { GOLFERS, type Golfer } from './golfers';

/** The Harrach Links Classic, whose third round is being played. */
export const TOURNAMENT_ID = '3041';

const PARS = [4, 4, 3, 5, 4, 4, 3, 4, 5, 4, 3, 4, 5, 4, 4, 3, 5, 4];
const YARDS = [
  412, 448, 176, 561, 389, 467, 203, 431, 538, 402, 158, 455, 587, 364, 441, 191, 549, 472,
];
export const HOLE_COUNT = PARS.length;

const MINUTES_PER_HOLE = 15;
const MINUTES_TO_CORRECTION = 3;
const MINUTES_BETWEEN_GROUPS = 18;
const GROUP_SIZE = 3;
const GROUPS_FROM_FIRST_TEE = 12;
/** The top 65 and ties play the weekend. */
const CUT_PLACE = 65;
const WITHDRAWN_COUNT = 2;
const LEAD = 4;

export interface Entry {
  golfer: Golfer;
  status: 'PLAYING' | 'CUT' | 'WITHDRAW';
  /** Each finished round's scores against par, by hole. */
  finished: number[][];
  /** The third round, with its scores in the order of play. */
  today?: { teeMinute: number; startHole: number; scores: number[] };
}

export const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

/** Eighteen scores against par that add up to the total. */
function playRound(seed: string, total: number) {
  const random = createRandom(seed);
  const scores: number[] = PARS.map(par =>
    par === 5
      ? random.pick([-2, -1, -1, -1, -1, 0, 0, 0, 0, 0, 1])
      : random.pick([-1, -1, -1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 1, 1, 2]),
  );
  while (sum(scores) !== total) {
    const hole = Math.floor(random.between(0, HOLE_COUNT));
    const score = (scores[hole] ?? 0) + Math.sign(total - sum(scores));
    if (Math.abs(score) <= 1) scores[hole] = score;
  }
  return scores;
}

/**
 * The scores of the third round's holes that are finished at a reading of the simulator's clock. One in
 * five is reported with a stroke too many at first.
 */
export function getPlayed({ today }: Entry, clock: number) {
  if (!today) return [];
  const minutes = clock - today.teeMinute;
  const played = today.scores.slice(0, Math.max(0, Math.floor(minutes / MINUTES_PER_HOLE)));
  const sinceLast = minutes % MINUTES_PER_HOLE;
  const isWrong = played.length % 5 === 4 && sinceLast < Math.min(clock, MINUTES_TO_CORRECTION);
  return isWrong ? [...played.slice(0, -1), (played.at(-1) ?? 0) + 1] : played;
}

export const getTotal = (entry: Entry, clock: number) =>
  sum(entry.finished.flat()) + sum(getPlayed(entry, clock));

/** The leaders go out last from the first tee; the back of the field goes out last from the tenth. */
function getStart(place: number) {
  const group = Math.floor(place / GROUP_SIZE);
  return group < GROUPS_FROM_FIRST_TEE
    ? { startHole: 1, teeMinute: -100 - group * MINUTES_BETWEEN_GROUPS }
    : { startHole: 10, teeMinute: -140 + (group - GROUPS_FROM_FIRST_TEE) * MINUTES_BETWEEN_GROUPS };
}

function playTournament() {
  const halfway = GOLFERS.map((golfer, index): Entry => {
    const random = createRandom(golfer.id);
    // The first three are the featured group, so they lead after two rounds.
    const total =
      index < GROUP_SIZE
        ? index - 11
        : Math.round(-3 + index / 16 + random.between(-3, 3) + random.between(-2, 2));
    const second = index === 0 ? -9 : Math.round(total / 2 + random.between(-3, 3));
    const finished = [total - second, second].map((score, round) =>
      playRound(`${golfer.id}/${round}`, score),
    );
    return index < GOLFERS.length - WITHDRAWN_COUNT
      ? { golfer, status: 'PLAYING', finished }
      : { golfer, status: 'WITHDRAW', finished: finished.slice(0, 1) };
  }).sort((a, b) =>
    a.finished.length === b.finished.length
      ? getTotal(a, 0) - getTotal(b, 0)
      : b.finished.length - a.finished.length,
  );

  const cutLine = Math.max(...halfway.slice(0, CUT_PLACE).map(entry => getTotal(entry, 0)));
  const field = halfway.map((entry, place): Entry => {
    if (entry.status === 'WITHDRAW') return entry;
    if (getTotal(entry, 0) > cutLine) return { ...entry, status: 'CUT' };
    const seed = `${entry.golfer.id}/2`;
    const scores = playRound(seed, Math.round(createRandom(seed).between(-5, 4)));
    return { ...entry, today: { ...getStart(place), scores } };
  });

  // The catalogue's texts name the leader's margin, so his first round is made to fit it.
  const [leader, ...others] = field;
  if (leader) {
    const target = Math.min(...others.map(entry => getTotal(entry, 0))) - LEAD;
    const first = sum(leader.finished[0] ?? []) + target - getTotal(leader, 0);
    leader.finished[0] = playRound('leader', first);
  }
  return field;
}

export const FIELD = playTournament();

function toRound(roundNumber: number, played: number[], startHole = 1) {
  const holes = PARS.map((par, index) => {
    const position = (index - (startHole - 1) + HOLE_COUNT) % HOLE_COUNT;
    const score = played[position];
    return {
      holeNumber: index + 1,
      order: position + 1,
      par,
      yardage: YARDS[index],
      score: score === undefined ? 0 : par + score,
    };
  });
  const scores = holes.map(({ score }) => score);
  return { roundNumber, holes, outScore: sum(scores.slice(0, 9)), inScore: sum(scores.slice(9)) };
}

export const getRounds = (entry: Entry, clock: number) => [
  ...entry.finished.map((scores, index) => toRound(index + 1, scores)),
  ...(entry.today ? [toRound(3, getPlayed(entry, clock), entry.today.startHole)] : []),
];

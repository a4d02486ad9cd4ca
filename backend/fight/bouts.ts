/*
 * Makes up the bouts of a fight night and tells how any of them stands at a given second. getBouts
 * fixes the outcome and length of a bout in advance, from random generators seeded with the names
 * and the night. getBoutState then derives status, clock and statistics from that plan and a time,
 * and holds back the result until the end. Nothing is stored, so callers may ask for any moment in
 * any order.
 */
import { FightStatus, WinMethod } from '@/api/fight/enumerations';
import type { Translate } from '../catalogue/translate';
import { createRandom } from '../random';
import { getFightCard, type Promotion } from './promotions';
import { getFighterByName, getRoster, type RosterFighter } from './roster';

export interface Bout {
  /**
   * The night times 100 plus the place on the card, so the third bout of night 62 is 6202. It also
   * seeds the statistics, so moving a bout on the card changes its numbers.
   */
  id: number;
  card: 'MAIN' | 'PRELIMS1' | 'PRELIMS2';
  division: string;
  red: RosterFighter;
  blue: RosterFighter;
  /**
   * Settled from the start; getBoutState reveals it only once the bout is over.
   */
  winner: 'red' | 'blue';
  method: WinMethod;
  /** Seconds from the first bell to the end, with the breaks between rounds. */
  length: number;
}

const ROUND = 300;
const BREAK = 60;
/** Seconds from the walkout to the first bell. */
export const WALKOUT = 120;
/**
 * Three rounds with a break after the first two: 900 + 120 = 1020 seconds.
 */
const FULL_LENGTH = 3 * ROUND + 2 * BREAK;

const DIVISIONS: Record<string, string> = {
  WOMENS_FLW: 'Women’s Flyweight',
  LIGHTWEIGHT: 'Lightweight',
};
const PRELIMS = [
  ['PRELIMS1', 'HEAVYWEIGHT', 'Heavyweight'],
  ['PRELIMS1', 'WOMENS_BW', 'Women’s Bantamweight'],
  ['PRELIMS1', 'WELTERWEIGHT', 'Welterweight'],
  ['PRELIMS1', 'MIDDLEWEIGHT', 'Middleweight'],
  ['PRELIMS2', 'FEATHERWEIGHT', 'Featherweight'],
  ['PRELIMS2', 'WOMENS_SW', 'Women’s Strawweight'],
  ['PRELIMS2', 'FLYWEIGHT', 'Flyweight'],
] as const;

/**
 * The template is translated before the number goes in, so a translation can place {rank} where
 * its grammar needs it.
 */
export const describeRank = ({ rank }: RosterFighter, translate: Translate) =>
  rank === 0 ? translate('Champion') : translate('Ranked #{rank}').replace('{rank}', String(rank));

export function describeBout({ division, red, blue }: Bout, translate: Translate) {
  const title = red.rank === 0 || blue.rank === 0 ? '{division} Title Bout' : '{division} Bout';
  return translate(title).replace('{division}', translate(division));
}

/** The bouts of a fight night, main event first. */
export function getBouts(promotion: Promotion, night: number): Bout[] {
  // The first name of a pairing gets the red corner, and the winner rule below depends on that.
  const main = getFightCard(promotion, night).map(([[redName], [blueName]]) => {
    const red = getFighterByName(promotion, redName);
    const blue = getFighterByName(promotion, blueName);
    return { card: 'MAIN' as const, division: DIVISIONS[red.category] ?? 'Catchweight', red, blue };
  });
  const prelims = PRELIMS.flatMap(([card, category, division]) => {
    const contenders = getRoster(promotion).filter(fighter => fighter.category === category);
    // Red comes from places 2 to 6 and blue from 7 to 11, so nobody meets themselves and the
    // champion stays off the prelims. Night 62 gives places 4 and 11.
    const [red, blue] = [contenders[2 + (night % 5)], contenders[7 + ((night * 2) % 5)]];
    return red && blue ? [{ card, division, red, blue }] : [];
  });

  // The index runs on from the main card into the prelims, which keeps ids unique within a night.
  return [...main, ...prelims].map(({ card, division, red, blue }, index) => {
    const { between, pick } = createRandom(`${red.name} ${blue.name} ${night}`);
    const round = Math.floor(between(1, 4));
    const method = pick([WinMethod.KO_TKO, WinMethod.SUBMISSION, WinMethod.TKO_STOPPAGE]);
    // The third, sixth, ninth bout and so on last all three rounds. fightStats.ts relies on this
    // for the bout at index 2, which has to be still running at second 485.
    const goesTheDistance = index % 3 === 2;
    return {
      id: night * 100 + index,
      card,
      division,
      red,
      blue,
      // The catalogue's videos of the main card name the winner first.
      winner: card === 'MAIN' || between(0, 1) < 0.4 ? 'red' : 'blue',
      method: goesTheDistance
        ? pick([WinMethod.DECISION_UNANIMOUS, WinMethod.DECISION_SPLIT])
        : method,
      length: goesTheDistance
        ? FULL_LENGTH
        : (round - 1) * (ROUND + BREAK) + Math.floor(between(40, 290)),
    };
  });
}

/**
 * A round and its break span 360 seconds. A finish at 485 gives 1 + 1 = round 2, and the full 1020
 * gives 2 + 1 = round 3.
 */
export const getEndRound = ({ length }: Bout) => Math.floor(length / (ROUND + BREAK)) + 1;

/**
 * Expects whole seconds: 125 becomes "2:05".
 */
const toClock = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;

function getStats(bout: Bout, corner: 'red' | 'blue', secondsFought: number) {
  const { between } = createRandom(`${bout.id} ${corner}`);
  // Tilts the counts towards the winner, but since each corner draws its own rates, the loser can
  // still lead in one of them.
  const edge = bout.winner === corner ? 1.25 : 0.9;
  // The sine makes the pace uneven without ever lowering a count.
  const minutes = (secondsFought + 15 * Math.sin(secondsFought / between(16, 30))) / 60;
  // Each call draws its own rate per minute, so the order of the calls below decides which
  // statistic gets which rate.
  const count = (from: number, to: number) => Math.floor(minutes * edge * between(from, to));
  const significantStrikes = count(3, 6);
  return {
    knockdowns: count(0, 0.15),
    significantStrikes,
    totalStrikes: significantStrikes + count(1, 4),
    takedowns: count(0.05, 0.4),
    submissionAttempts: count(0, 0.25),
    reversals: count(0, 0.15),
    controlTime: toClock(count(4, 18)),
  };
}

const ACTION = [
  FightStatus.STRIKE,
  FightStatus.TAKEDOWN_ATTEMPT,
  FightStatus.POSITION,
  FightStatus.STANDUP,
] as const;

/**
 * Expects a time no earlier than the walkout; getBoutState handles anything before that.
 */
function getStatus(bout: Bout, seconds: number) {
  if (seconds < 0)
    return seconds < -WALKOUT / 2 ? FightStatus.WALKOUT : FightStatus.TALE_OF_THE_TAPE;
  if (seconds >= bout.length) return FightStatus.FIGHT_COMPLETE;
  const inRound = seconds % (ROUND + BREAK);
  if (inRound >= ROUND) return FightStatus.ROUND_END;
  if (inRound < 20) return FightStatus.ROUND_START;
  // The seed changes every 20 seconds, so the action holds for that long however often it is asked
  // for.
  return createRandom(`${Math.floor(seconds / 20)} ${bout.id}`).pick(ACTION);
}

/** What changes during a bout, at a number of seconds after its first bell. */
export function getBoutState(bout: Bout, seconds: number) {
  const hasStarted = seconds >= -WALKOUT;
  const isOver = seconds >= bout.length;
  // Before the bell this stays at 0 and after the end at the full length, which freezes the clock
  // and the statistics.
  const elapsed = Math.max(0, Math.min(seconds, bout.length));
  const roundsDone = Math.floor(elapsed / (ROUND + BREAK));
  // The clock stands at 5:00 during a break. Adding this to the finished rounds counts only
  // fighting time: at second 400 that is 300 + 40 = 340.
  const inRound = Math.min(ROUND, elapsed % (ROUND + BREAK));
  const getCorner = (corner: 'red' | 'blue') => ({
    winner: isOver && bout.winner === corner,
    stats: getStats(bout, corner, roundsDone * ROUND + inRound),
  });
  return {
    live: hasStarted && !isOver,
    hasFinalStats: isOver,
    status: hasStarted ? getStatus(bout, seconds) : FightStatus.FIGHT_OPEN,
    currentRound: seconds < 0 ? 0 : roundsDone + 1,
    currentRoundTime: toClock(inRound),
    result: isOver
      ? { method: bout.method, endRound: roundsDone + 1, endTime: toClock(inRound) }
      : null,
    red: getCorner('red'),
    blue: getCorner('blue'),
  };
}

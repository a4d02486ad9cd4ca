/*
 * Builds the two public forms of a roster fighter: a short list entry, and a profile with
 * measurements, statistics and recent fights. The figures come from generators seeded with names,
 * so they stay the same between requests, while dates are counted back from today. Past fights are
 * worked out from the catalogue's pairings, and main card bouts take their ending from getBouts,
 * so that a profile agrees with the event's statistics.
 */
import type { Fighter, FighterProfile, PastFight } from '@/api/athlete';
import { FightOutcome, WinMethod } from '@/api/fight/enumerations';
import { getPairings } from '../catalogue/seeds/matches';
import { DAY } from '../durations';
import { createRandom } from '../random';
import { getBouts, getEndRound } from './bouts';
import type { Promotion } from './promotions';
import { getGallery, getPortraitUrl, getRoster, type RosterFighter } from './roster';

const DAYS_BETWEEN_NIGHTS = 63;
const NIGHTS_AGO = [1, 2, 3, 4, 5];
/**
 * KO_TKO is listed twice to give it a double share of the picks.
 */
const FINISHES = [
  WinMethod.KO_TKO,
  WinMethod.KO_TKO,
  WinMethod.SUBMISSION,
  WinMethod.DECISION_UNANIMOUS,
  WinMethod.DECISION_SPLIT,
] as const;

/**
 * The day is in UTC.
 */
const toDay = (daysAgo: number) => new Date(Date.now() - daysAgo * DAY).toISOString().slice(0, 10);
const round = (value: number) => Math.round(value * 100) / 100;

/**
 * The record is spread, so wins, losses and draws sit directly on the entry. Rank 0 is shown as
 * "C".
 */
export const toListEntry = (origin: string, fighter: RosterFighter): Fighter => ({
  fighterID: fighter.id,
  firstName: fighter.firstName,
  lastName: fighter.lastName,
  nickname: fighter.nickname,
  category: fighter.category,
  rank: fighter.rank === 0 ? 'C' : fighter.rank,
  ...fighter.record,
  image: getPortraitUrl(origin, fighter),
  externalSource: { id: fighter.feedId },
});

/** The fighter's bouts at the past fight nights, newest first. The winner of a bout comes first. */
function getPastBouts(promotion: Promotion, fighter: RosterFighter) {
  // Headliners meet each other, as on the catalogue's fight cards.
  const group = getRoster(promotion).filter(
    other => other.category === fighter.category && other.isHeadliner === fighter.isHeadliner,
  );
  return NIGHTS_AGO.flatMap(ago => {
    const night = promotion.number - ago;
    // Compares by identity, so the fighter must be an object from getRoster. For headliners the
    // group keeps the order of the promotion's own list, which getFightCard hands to the same
    // getPairings with the same night.
    return getPairings(group, night)
      .filter(pair => pair.includes(fighter))
      .map(([winner, loser]) => ({ night, winner, loser }));
  });
}

function getFights(origin: string, promotion: Promotion, fighter: RosterFighter): PastFight[] {
  return getPastBouts(promotion, fighter).map(({ night, winner, loser }) => {
    const random = createRandom(`${winner.name} ${loser.name} ${night}`);
    // A bout that has statistics ends as they say.
    const bout = getBouts(promotion, night).find(
      ({ card, red, blue }) => card === 'MAIN' && red === winner && blue === loser,
    );
    // The random round and method serve only bouts that getBouts doesn't have on its main card.
    const finishRound = bout ? getEndRound(bout) : Math.floor(random.between(1, 4));
    const winMethod = bout?.method ?? random.pick(FINISHES);
    const opponent = toListEntry(origin, winner === fighter ? loser : winner);
    const { fighterID, firstName, lastName, image } = opponent;
    // A decision always gives round 3, whatever round was drawn.
    return {
      date: toDay((promotion.number - night) * DAYS_BETWEEN_NIGHTS),
      endRound: winMethod.startsWith('DECISION') ? 3 : finishRound,
      outcome: winner === fighter ? FightOutcome.WIN : FightOutcome.LOSS,
      winMethod,
      opponent: { fighterID, firstName, lastName, image },
    };
  });
}

export function toProfile(
  origin: string,
  promotion: Promotion,
  fighter: RosterFighter,
): FighterProfile {
  // The values below are drawn one after the other from this generator, so adding or moving a draw
  // changes those after it for all fighters.
  const { between } = createRandom(`${fighter.name} profile`);
  const whole = (from: number, to: number) => Math.round(between(from, to));
  const { weight, record } = fighter;
  // In inches, growing with the weight class: 155 pounds gives 68.5, rounded to 69, and the draw
  // makes it 68 to 71.
  const height = Math.round(53 + weight / 10) + whole(-1, 2);
  const armReach = height + whole(0, 4);
  const fights = getFights(origin, promotion, fighter);
  // Leaves out the id and the single image; the profile has the gallery instead.
  const { fighterID: _id, image: _image, ...shared } = toListEntry(origin, fighter);
  // Fights are newest first, so the index of the first loss equals the number of wins since then.
  // Win, win, loss gives a streak of 2; with no loss at all, every listed fight counts.
  const lastLoss = fights.findIndex(({ outcome }) => outcome === FightOutcome.LOSS);
  return {
    ...shared,
    age: whole(26, 36),
    weight,
    weightMetric: Math.round(weight * 0.4536),
    height,
    heightMetric: Math.round(height * 2.54),
    armReach,
    armReachMetric: Math.round(armReach * 2.54),
    promotionDebut: toDay(whole(900, 2600)),
    fighterGallery: getGallery(origin, fighter),
    significantStrikes: {
      accuracy: whole(41, 62),
      totalSigStrikesAttempted: whole(700, 2400),
      landedPerMin: round(between(2.8, 6.9)),
      absorbedPerMin: round(between(1.9, 4.8)),
    },
    grappling: {
      takedownAccuracy: whole(28, 61),
      takedownAvg: round(between(0.2, 3.9)),
      defence: whole(52, 91),
      submissionAvg: round(between(0, 1.6)),
    },
    records: {
      winsStreak: lastLoss < 0 ? fights.length : lastLoss,
      winsByKo: Math.round(record.wins * between(0.25, 0.5)),
      winsBySubmission: Math.round(record.wins * between(0.15, 0.3)),
      titlesDefenses: fighter.rank === 0 ? whole(1, 4) : 0,
    },
    fights,
  };
}

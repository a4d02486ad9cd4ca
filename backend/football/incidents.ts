import type { FootballGoalType, FootballPenaltyCardType } from '@/api/football';
import type { Random } from '../random';
import { opposite, SIDES, type Side } from '../simulator/sides';

/** `side` is the team that a goal counts for; `place` is the player's place in the squad. */
export type Incident = {
  minute: number;
  side: Side;
  place: number;
  /** When the feed learns of it, if later, and when it takes it back. */
  knownFrom?: number;
  knownUntil?: number;
} & (
  | { kind: 'goal'; goalType: FootballGoalType }
  | { kind: 'card'; cardType: FootballPenaltyCardType }
  | { kind: 'missedPenalty' }
  | { kind: 'substitution'; placeIn: number }
);

/** An own goal is scored by a player of the other team. */
export const getPlayerSide = (incident: Incident) =>
  incident.kind === 'goal' && incident.goalType === 'OWN' ? opposite(incident.side) : incident.side;

/** The main live match, which stands at 2–1 in minute 52 and has every kind of incident and correction. */
export const MAIN_MATCH: Incident[] = [
  { minute: 12, side: 'home', place: 9, kind: 'goal', goalType: 'GOAL' },
  { minute: 19, side: 'away', place: 4, kind: 'card', cardType: 'YELLOW' },
  { minute: 27, side: 'away', place: 10, kind: 'goal', goalType: 'GOAL' },
  { minute: 34, side: 'home', place: 5, kind: 'card', cardType: 'YELLOW' },
  { minute: 41, side: 'away', place: 9, kind: 'missedPenalty' },
  { minute: 46, side: 'away', place: 8, kind: 'substitution', placeIn: 14 },
  { minute: 49, side: 'home', place: 7, kind: 'goal', goalType: 'GOAL' },
  { minute: 54, side: 'away', place: 10, kind: 'goal', goalType: 'GOAL', knownUntil: 57 },
  { minute: 54, side: 'away', place: 9, kind: 'goal', goalType: 'GOAL', knownFrom: 57 },
  { minute: 58, side: 'home', place: 6, kind: 'card', cardType: 'YELLOW', knownUntil: 60 },
  { minute: 58, side: 'home', place: 8, kind: 'card', cardType: 'YELLOW', knownFrom: 60 },
  { minute: 61, side: 'home', place: 11, kind: 'substitution', placeIn: 16 },
  { minute: 63, side: 'home', place: 9, kind: 'goal', goalType: 'GOAL', knownUntil: 65 },
  { minute: 65, side: 'away', place: 6, kind: 'goal', goalType: 'OWN', knownUntil: 68 },
  { minute: 66, side: 'away', place: 6, kind: 'goal', goalType: 'OWN', knownFrom: 68 },
  { minute: 72, side: 'away', place: 4, kind: 'card', cardType: 'SECOND_YELLOW' },
  { minute: 75, side: 'away', place: 7, kind: 'substitution', placeIn: 13 },
  { minute: 79, side: 'home', place: 10, kind: 'goal', goalType: 'PENALTY', knownFrom: 81 },
  { minute: 88, side: 'home', place: 9, kind: 'goal', goalType: 'GOAL' },
];

/** Incidents that end in the given score. Scorers are never the players who leave the pitch. */
export function inventIncidents(random: Random, score: Record<Side, number>) {
  const taken = new Set<number>();
  function pickMinute(from: number): number {
    const minute = Math.floor(random.between(from, 90));
    if (taken.has(minute)) return pickMinute(from);
    taken.add(minute);
    return minute;
  }

  const incidents: Incident[] = [];
  for (const side of SIDES) {
    for (let goal = 0; goal < score[side]; goal++) {
      const goalType = random.between(0, 1) < 0.12 ? 'PENALTY' : 'GOAL';
      const place = random.pick([9, 9, 9, 10, 10, 7, 7, 5]);
      incidents.push({ minute: pickMinute(3), side, place, kind: 'goal', goalType });
    }
    for (const place of [4, 6, 2].slice(0, Math.floor(random.between(0, 3.5)))) {
      incidents.push({ minute: pickMinute(10), side, place, kind: 'card', cardType: 'YELLOW' });
    }
    for (const [index, place] of [11, 8, 3].entries()) {
      incidents.push({
        minute: pickMinute(55),
        side,
        place,
        kind: 'substitution',
        placeIn: 17 - index * 2,
      });
    }
  }
  return incidents.sort((one, other) => one.minute - other.minute);
}

/*
 * Makes up a match's statistics from its minute, score and incidents, and shapes them for the
 * football feed. The numbers come from random generators seeded with the match id, so nothing has
 * to be stored between calls. getTeamStats builds the whole team object and spreads getTeamUpdate
 * into it once the match has started, so full answers and updates share one calculation. Starting
 * players' touches rise in steps of six, staggered by place so that they don't all move in the
 * same minute.
 */
import type { FootballMatchStat } from '@/api/football';
import { createRandom } from '../random';
import type { Side } from '../simulator/sides';
import { getPlayer, type Player } from './clubs';
import { getPlayerSide, type Incident } from './incidents';
import { CURRENT_ROUND, FULL_TIME, hasStarted, type MatchState } from './season';

/** The totals of a typical team at full time. */
const TYPICAL = {
  TOTAL_PASS: 460,
  TOUCHES: 640,
  TOTAL_OFFSIDE: 3,
  CORNER_TAKEN: 6,
  FOULS: 12,
  COUNTERS: 4,
  TOTAL_CROSS: 19,
  DUEL_WON: 48,
  INTERCEPTION: 11,
  TOTAL_TACKLE: 17,
  BLOCKS: 4,
  RECOVERIES: 52,
};
/**
 * Compared with a player's place in the squad, not with the shirt number.
 */
const CAPTAIN_PLACE = 9;

/**
 * The type predicate narrows the incidents to one kind, which lets callers read fields such as
 * goalType or placeIn without a cast.
 */
const getIncidents = <Kind extends Incident['kind']>(match: MatchState, side: Side, kind: Kind) =>
  match.incidents.filter(
    (it): it is Incident & { kind: Kind } => it.side === side && it.kind === kind,
  );

/** Counts that only ever rise, and that agree with the goals, the cards and the other side. */
export function getStatistics(match: MatchState, side: Side): Record<FootballMatchStat, number> {
  // The seed leaves out the side, so the calls for both teams get the same home share and their
  // possession adds up to 100: 55 for the home side means 45 for the away side.
  const random = createRandom(`possession ${match.id}`);
  const usualHomeShare = random.between(42, 62);
  // This share drifts with the minute and is used for the possession figure alone. Passes and
  // touches use the fixed usualHomeShare, because a falling share could make their counts drop.
  const homeShare = Math.round(usualHomeShare + 4 * random.curve()(match.minute / 12));
  const ofSide = (homeValue: number) => (side === 'home' ? homeValue : 100 - homeValue);
  // The random factor depends on match, team and key but not on the minute, so a count grows
  // steadily. A total of 12 with a factor of 1.25 ends at 15 and stands at 7 halfway through,
  // rounded down from 7.5.
  const grow = (key: string, total: number, team: Side = side) =>
    Math.floor(
      (total * createRandom(`${match.id} ${team} ${key}`).between(0.7, 1.3) * match.minute) /
        FULL_TIME,
    );
  const count = (key: keyof typeof TYPICAL) => grow(key, TYPICAL[key]);
  // Dividing by 50 makes an even share give the typical total. With a share of 60, 460 passes
  // become 552 at full time.
  const withBall = (total: number) =>
    Math.floor((total * ofSide(usualHomeShare) * match.minute) / 50 / FULL_TIME);

  // Every card type other than YELLOW counts as a red card below, and also in the total of cards.
  const cards = getIncidents(match, side, 'card');
  // Shots on target are the goals plus the shots that the other side saved. SAVES calls grow with
  // the same key and total for the opposing team, so one side's saves match the other's saved
  // shots; change both calls together.
  const onTarget = match.score[side] + grow('saved', 4);
  // Larger figures are built from smaller ones or the reverse, which keeps them consistent: shots
  // include those on target, and accurate crosses are a third of the crosses. At minute 0 both
  // sides have 0 possession instead of shares of 100.
  return {
    POSSESSION_PERCENTAGE: match.minute > 0 ? ofSide(homeShare) : 0,
    TOTAL_PASS: withBall(TYPICAL.TOTAL_PASS),
    ACCURATE_PASS: withBall(TYPICAL.TOTAL_PASS * 0.81),
    TOUCHES: withBall(TYPICAL.TOUCHES),
    CARDS: cards.length,
    RED_CARDS: cards.filter(({ cardType }) => cardType !== 'YELLOW').length,
    SHOTS: onTarget + grow('wide', 8),
    SHOTS_ON_TARGET: onTarget,
    SAVES: grow('saved', 4, side === 'home' ? 'away' : 'home'),
    BIG_CHANCES_CREATED: match.score[side] + grow('missed', 2),
    TOTAL_CROSS: count('TOTAL_CROSS'),
    ACCURATE_CROSS: Math.floor(count('TOTAL_CROSS') / 3),
    TOTAL_OFFSIDE: count('TOTAL_OFFSIDE'),
    CORNER_TAKEN: count('CORNER_TAKEN'),
    FOULS: count('FOULS'),
    COUNTERS: count('COUNTERS'),
    DUEL_WON: count('DUEL_WON'),
    INTERCEPTION: count('INTERCEPTION'),
    TOTAL_TACKLE: count('TOTAL_TACKLE'),
    BLOCKS: count('BLOCKS'),
    RECOVERIES: count('RECOVERIES'),
  };
}

/**
 * Values leave as strings, so a count of 0 becomes "0".
 */
export const toTeamData = (statistics: Record<string, number>) =>
  Object.entries(statistics).map(([type, value]) => ({ type, value: String(value) }));

/**
 * The club comes from getPlayerSide, whereas getIncidents groups by the incident's own side. Keep
 * the two lookups apart.
 */
export const getIncidentPlayer = (match: MatchState, incident: Incident) =>
  getPlayer(match[getPlayerSide(incident)], incident.place);

const toPlayerRef = ({ id, name }: Player) => ({ playerRef: { id }, playerName: name });

/** The part of a team's statistics that changes during a match. */
export function getTeamUpdate(match: MatchState, side: Side) {
  const toEvent = (incident: Incident) => ({
    ...toPlayerRef(getIncidentPlayer(match, incident)),
    matchTime: incident.minute,
  });
  return {
    score: match.score[side],
    matchTeamData: toTeamData(getStatistics(match, side)),
    goals: getIncidents(match, side, 'goal').map(goal => ({
      ...toEvent(goal),
      goalType: goal.goalType,
    })),
    bookings: getIncidents(match, side, 'card').map(card => ({
      ...toEvent(card),
      cardType: card.cardType,
      reason: 'Foul',
    })),
    substitutions: getIncidents(match, side, 'substitution').map(({ minute, place, placeIn }) => {
      // Both players belong to this side's squad: placeIn is the one coming on, place the one
      // going off.
      const [playerIn, playerOff] = [
        getPlayer(match[side], placeIn),
        getPlayer(match[side], place),
      ];
      return {
        subIn: { id: playerIn.id },
        subOff: { id: playerOff.id },
        subInPlayerName: playerIn.name,
        subOffPlayerName: playerOff.name,
        matchTime: minute,
      };
    }),
  };
}

/** The starting players' statistics that change during a match, one player's per minute. */
export const getPlayerUpdates = (match: MatchState, side: Side) =>
  match[side].squad
    .filter(({ place }) => place <= 11)
    .map(({ id, place }) => ({
      playerRef: { id },
      playerStats: toTeamData({ touches: 6 * Math.floor((match.minute + place) / 11) }),
    }));

/**
 * Places 1 to 11 start the match. Higher places are substitutes and get formation place 0.
 */
const toFeedPlayer = (player: Player) => ({
  ...toPlayerRef(player),
  captain: player.place === CAPTAIN_PLACE,
  position: player.position,
  shirtNumber: player.shirtNumber,
  status: player.place > 11 ? 'SUB' : 'START',
  playerStats: toTeamData({ formation_place: player.place > 11 ? 0 : player.place }),
});

/** Teams are announced on the day of the match. */
export function getTeamStats(match: MatchState, side: Side) {
  // Callers must handle undefined for later rounds. A match of the current round that hasn't
  // started still gets its players, formation and manager but no score or statistics, since
  // spreading false adds nothing.
  if (match.round > CURRENT_ROUND) return undefined;
  const club = match[side];
  return {
    ...(hasStarted(match) && getTeamUpdate(match, side)),
    players: club.squad.map(toFeedPlayer),
    teamFormation: club.formation,
    teamManager: club.manager,
    side: side.toUpperCase(),
    teamRef: { id: club.id },
  };
}

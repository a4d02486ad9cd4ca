/*
 * Turns match responses and live messages into the stored form of a match, in which players and
 * events are kept by id and teams and players list the ids of their events. A response builds a
 * whole record, starting from an empty team, while a message is merged into the stored record.
 * Both take the same path through `mergeTeamEvents` and `addEvent`, so an event gets the same id
 * whichever way it arrives. The functions return new objects and leave their input as it is, and
 * the result for a message goes through `keepUnchanged` last.
 */
import type {
  FootballFeedBooking,
  FootballFeedGoal,
  FootballFeedPlayer,
  FootballFeedSides,
  FootballFeedSubstitution,
  FootballFeedTeamStats,
  FootballLiveStatMessage,
  FootballLiveStatPlayerStats,
  FootballMatchData,
  FootballMatchStatsResponse,
} from '@/api/football';
import { union } from '@/store/lists';
import { getOwn, keepUnchanged, mergeDeep } from '@/utils/merge';
import type {
  EventIds,
  FootballBooking,
  FootballGoal,
  FootballLiveStatMatch,
  FootballMatchEvent,
  FootballPlayer,
  FootballSubstitution,
  FootballTeamStats,
} from './types';

/**
 * Equal minutes give 0, so a stable sort keeps them in the order they had.
 */
export const byMatchTime = (one: { matchTime: number }, other: { matchTime: number }) =>
  one.matchTime - other.matchTime;

/**
 * The id joins type, player and minute, as in 'GOAL.109.12'. The type in front keeps a goal and a
 * booking of one player in the same minute apart.
 */
const toPlayerEvent = <Type extends string>(
  type: Type,
  { playerRef, playerName, matchTime }: FootballFeedBooking | FootballFeedGoal,
) => ({
  id: [type, playerRef.id, matchTime].join('.'),
  type,
  matchTime,
  playerId: playerRef.id,
  playerFirstName: playerName.first,
  playerLastName: playerName.last,
});

const normalizeBooking = (booking: FootballFeedBooking): FootballBooking => ({
  ...toPlayerEvent('BOOKING', booking),
  cardType: booking.cardType,
  reason: booking.reason,
});

const normalizeGoal = (goal: FootballFeedGoal): FootballGoal => ({
  ...toPlayerEvent('GOAL', goal),
  goalType: goal.goalType,
});

/**
 * Both players are part of the id: 14 replacing 99 in minute 60 gives 'SUBSTITUTION.14.99.60'.
 */
const normalizeSubstitution = ({
  subIn,
  subOff,
  subInPlayerName,
  subOffPlayerName,
  matchTime,
}: FootballFeedSubstitution): FootballSubstitution => ({
  id: ['SUBSTITUTION', subIn.id, subOff.id, matchTime].join('.'),
  type: 'SUBSTITUTION',
  matchTime,
  subInId: subIn.id,
  subInFirstName: subInPlayerName.first,
  subInLastName: subInPlayerName.last,
  subOffId: subOff.id,
  subOffFirstName: subOffPlayerName.first,
  subOffLastName: subOffPlayerName.last,
});

// Every realm loads the reducers at launch, so they import only the types of the football API.
const FORMATION_PLACE: typeof FootballLiveStatPlayerStats.FORMATION_PLACE = 'formation_place';

/**
 * Undefined means that the feed says nothing about the place, whereas 0 is a real answer. '7'
 * gives 7, and a value that is not a number gives 0. `applyPlayerMessage` depends on this
 * difference; `normalizePlayer` turns both into 0.
 */
function getFormationPlace({ playerStats }: FootballFeedPlayer) {
  const place = playerStats.find(({ type }) => type === FORMATION_PLACE);
  return place && (Number(place.value) || 0);
}

/**
 * These lists and objects are shared by all teams and players that start empty, so adding to them
 * must produce new ones, as `addEvent` does. A push here would show up in every such record.
 */
const noEvents: EventIds = { bookings: [], goals: [], substitutions: [] };
const emptyTeam: FootballTeamStats = { ...noEvents, players: {}, events: {}, matchTeamData: {} };

/**
 * The event lists start empty even for a scorer; `mergeTeamEvents` fills them once the whole squad
 * exists.
 */
const normalizePlayer = (player: FootballFeedPlayer): FootballPlayer => ({
  ...noEvents,
  id: player.playerRef.id,
  firstName: player.playerName.first,
  lastName: player.playerName.last,
  captain: player.captain,
  position: player.position,
  shirtNumber: player.shirtNumber,
  status: player.status,
  formationPlace: getFormationPlace(player) ?? 0,
});

function updatePlayer(
  team: FootballTeamStats,
  id: string,
  getChanges: (player: FootballPlayer) => Partial<FootballPlayer>,
): FootballTeamStats {
  // An id outside the squad returns the team itself, so the reference survives. `getOwn` keeps an
  // id such as 'constructor' from matching an inherited property.
  const player = getOwn(team.players, id);
  if (!player) return team;
  return { ...team, players: { ...team.players, [id]: { ...player, ...getChanges(player) } } };
}

const EVENT_LISTS = { BOOKING: 'bookings', GOAL: 'goals', SUBSTITUTION: 'substitutions' } as const;

/** Stores the event, and lists its id under the team and under the players that it concerns. */
function addEvent(team: FootballTeamStats, event: FootballMatchEvent): FootballTeamStats {
  const list = EVENT_LISTS[event.type];
  const listEvent = (owner: EventIds) => ({ [list]: union(owner[list], [event.id]) });
  const playerIds =
    event.type === 'SUBSTITUTION' ? [event.subInId, event.subOffId] : [event.playerId];
  // The starting value already holds the event, so a player outside the squad does not cost the
  // team its event. If 99 is unknown, 'SUBSTITUTION.14.99.60' is listed under the team and under
  // 14.
  return playerIds.reduce((result, id) => updatePlayer(result, id, listEvent), {
    ...team,
    ...listEvent(team),
    events: { ...team.events, [event.id]: event },
  });
}

function mergeTeamEvents(team: FootballTeamStats, feed: FootballFeedTeamStats) {
  // If a type occurs twice, the last value wins. Types that the feed omits keep their stored value
  // in the merge below.
  const statistics = Object.fromEntries(feed.matchTeamData.map(({ type, value }) => [type, value]));
  // Each kind is sorted before it is added, because ids are listed in the order of adding. The
  // three kinds are not sorted against each other; `populateTeam` does that for display.
  return [
    ...feed.bookings.map(normalizeBooking).sort(byMatchTime),
    ...feed.goals.map(normalizeGoal).sort(byMatchTime),
    ...feed.substitutions.map(normalizeSubstitution).sort(byMatchTime),
  ].reduce(addEvent, { ...team, matchTeamData: { ...team.matchTeamData, ...statistics } });
}

function normalizeTeam(feed: FootballFeedTeamStats | undefined) {
  if (!feed) return emptyTeam;
  const { teamFormation, teamManager, side, teamRef } = feed;
  const players = Object.fromEntries(
    feed.players.map(player => [player.playerRef.id, normalizePlayer(player)]),
  );
  // The players have to be in place before the events are merged, since `updatePlayer` skips ids
  // it cannot find and the links would be lost.
  return mergeTeamEvents(
    { ...emptyTeam, players, teamFormation, teamManager, side, teamRef },
    feed,
  );
}

/**
 * The fields are named one by one so that the rest of a response or message, such as `statType`,
 * stays out of the record. A message without a referee keeps the stored one.
 */
const mergeMatchData = (stored: FootballMatchData | undefined, feed: FootballMatchData) =>
  mergeDeep<FootballMatchData>(stored, {
    competition: feed.competition,
    elapsedTime: feed.elapsedTime,
    events: feed.events,
    kickOffDate: feed.kickOffDate,
    matchReports: feed.matchReports,
    matchStatus: feed.matchStatus,
    referee: feed.referee ?? stored?.referee ?? '',
    totalAttendance: feed.totalAttendance,
    venue: feed.venue,
    vods: feed.vods,
  });

/**
 * Needs at least one external source and uses the first. The result has neither `isOutdated` nor
 * `lookedUpScore`, so storing a response clears both unless the reducer adds the latter again.
 */
const normalizeData = (response: FootballMatchStatsResponse): FootballLiveStatMatch => ({
  matchId: response.matchId,
  externalMatchId: response.externalSources[0].id,
  homeTeam: response.homeTeam,
  awayTeam: response.awayTeam,
  homeTeamScore: response.homeTeamScore,
  awayTeamScore: response.awayTeamScore,
  homeTeamStats: normalizeTeam(response.homeTeamStats),
  awayTeamStats: normalizeTeam(response.awayTeamStats),
  matchData: mergeMatchData(undefined, response),
});

/** A message is about one side, and the away side wins if it carries both. */
export const getSideKeys = (message: FootballFeedSides) =>
  message.awayTeamStats
    ? ({ stats: 'awayTeamStats', score: 'awayTeamScore' } as const)
    : ({ stats: 'homeTeamStats', score: 'homeTeamScore' } as const);

function applyPlayerMessage(message: FootballFeedSides, match: FootballLiveStatMatch) {
  const { stats } = getSideKeys(message);
  // Just the first player of the message is read.
  const player = message[stats]?.players[0];
  if (!player) return match;
  const formationPlace = getFormationPlace(player);
  // Compared with undefined because a place of 0, outside the formation, has to be stored too.
  if (formationPlace === undefined) return match;
  return {
    ...match,
    [stats]: updatePlayer(match[stats], player.playerRef.id, () => ({ formationPlace })),
  };
}

/**
 * With 2 stored, a feed score of 3 gives 3, while 0 or no score leaves 2. With nothing stored, 0
 * gives 0.
 */
function applyTeamMessage(message: FootballFeedSides, match: FootballLiveStatMatch) {
  const { stats, score } = getSideKeys(message);
  const feed = message[stats];
  if (!feed) return match;
  // The feed also sends 0 for "unchanged", so that only counts while there is no score.
  return {
    ...match,
    [stats]: mergeTeamEvents(match[stats], feed),
    [score]: feed.score || (match[score] ?? feed.score),
  };
}

/**
 * Live scores and table rows belong to other slices and fall through to the default, which returns
 * the same match.
 */
function applyMessage(message: FootballLiveStatMessage, match: FootballLiveStatMatch) {
  switch (message.statType) {
    case 'MATCH':
      return { ...match, matchData: mergeMatchData(match.matchData, message) };
    case 'PLAYER':
      return applyPlayerMessage(message, match);
    case 'TEAM':
      return applyTeamMessage(message, match);
    default:
      return match;
  }
}

/** Whatever the message does not change keeps its reference, the match itself included. */
const normalizeLiveUpdateData = (message: FootballLiveStatMessage, match: FootballLiveStatMatch) =>
  keepUnchanged(match, applyMessage(message, match));

export const FootballLiveStatTransformers = {
  normalizeBooking,
  normalizeData,
  normalizeGoal,
  normalizeLiveUpdateData,
  normalizeSubstitution,
};

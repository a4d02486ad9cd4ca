/*
 * Populates stored teams for display, tells live messages apart by type, and decides whether a
 * message contradicts the stored match. That decision compares the message with the record as it
 * was before merging.
 */
import type { FootballLiveStatMessage as Message } from '@/api/football';
import { byMatchTime, getSideKeys } from './transformers';
import type {
  FootballLiveStatMatch,
  FootballMatchEvent,
  FootballTeamStats,
  PopulatedTeamStats,
} from './types';

const isEventBooking = (event: FootballMatchEvent) => event.type === 'BOOKING';
const isEventGoal = (event: FootballMatchEvent) => event.type === 'GOAL';
const isEventSubstitution = (event: FootballMatchEvent) => event.type === 'SUBSTITUTION';

function populateTeam({ players, events, ...team }: FootballTeamStats): PopulatedTeamStats {
  // Unknown ids vanish, because `flatMap` flattens the empty list.
  const getEvents = (ids: string[]) => ids.flatMap(id => events[id] ?? []);
  const squad = Object.values(players).map(player => ({
    ...player,
    bookings: getEvents(player.bookings).filter(isEventBooking),
    goals: getEvents(player.goals).filter(isEventGoal),
    substitutions: getEvents(player.substitutions).filter(isEventSubstitution),
  }));
  return {
    ...team,
    lineup: squad.filter(player => player.status !== 'SUB'),
    substitutes: squad.filter(player => player.status === 'SUB'),
    events: Object.values(events).sort(byMatchTime),
  };
}

/**
 * A missing value becomes NaN, and comparing with NaN gives false, so an absent score or statistic
 * is not a fall. Strings are compared as numbers: '9' to '10' is a rise.
 */
const hasFallen = (next?: number | string, current?: number | string) =>
  Number(next) < Number(current);

/**
 * Whether a message takes something back, which it cannot do by itself: messages only add events,
 * and a score of 0 may mean "unchanged". A late message can also revive a finished match.
 */
function isCorrection(message: Message, match: FootballLiveStatMatch) {
  if (message.statType === 'MATCH') {
    // The default makes a message without a status count as no change. For a finished match, one
    // that names another status is a correction.
    const { matchStatus = 'FULL_TIME' } = message;
    return match.matchData.matchStatus === 'FULL_TIME' && matchStatus !== 'FULL_TIME';
  }
  if (message.statType !== 'TEAM') return false;
  const { stats, score } = getSideKeys(message);
  const stored = match[stats].matchTeamData;
  // With 2 stored, a score of 1 or 0 is a fall. Among the statistics just CARDS and RED_CARDS are
  // checked, so a lower number of FOULS passes.
  return (
    hasFallen(message[stats]?.score, match[score]) ||
    message[stats]?.matchTeamData.some(
      ({ type, value }) => /^(RED_)?CARDS$/.test(type) && hasFallen(value, stored[type]),
    )
  );
}

export const FootballLiveStatUtils = {
  isCorrection,
  isEventBooking,
  isEventGoal,
  isEventSubstitution,
  isLiveLiveScoreUpdate: (message: Message) => message.statType === 'LIVE_SCORES',
  isLiveMatchUpdate: (message: Message) => message.statType === 'MATCH',
  isLivePlayerUpdate: (message: Message) => message.statType === 'PLAYER',
  isLiveTeamStandingUpdate: (message: Message) => message.statType === 'TEAM_STANDING',
  isLiveTeamUpdate: (message: Message) => message.statType === 'TEAM',
  populateTeam,
};

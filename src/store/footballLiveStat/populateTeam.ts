/*
 * Expands a stored team for display: the event ids of each player are replaced by the events, and
 * the squad is split into line-up and substitutes. The predicates below also serve the code that
 * has to tell events or live messages apart by their type.
 */
import type { FootballLiveStatMessage as Message } from '@/api/football';
import { byMatchTime } from './matchFeed';
import type { FootballMatchEvent, FootballTeamStats, PopulatedTeamStats } from './types';

const isEventBooking = (event: FootballMatchEvent) => event.type === 'BOOKING';
const isEventGoal = (event: FootballMatchEvent) => event.type === 'GOAL';
const isEventSubstitution = (event: FootballMatchEvent) => event.type === 'SUBSTITUTION';

function populateTeam({ players, events, ...team }: FootballTeamStats): PopulatedTeamStats {
  // An id without a stored event yields an empty list, which `flatMap` drops, so no gaps appear.
  const getEvents = (ids: string[]) => ids.flatMap(id => events[id] ?? []);
  const squad = Object.values(players).map(player => ({
    ...player,
    bookings: getEvents(player.bookings).filter(isEventBooking),
    goals: getEvents(player.goals).filter(isEventGoal),
    substitutions: getEvents(player.substitutions).filter(isEventSubstitution),
  }));
  // A player without a status counts as line-up, since just 'SUB' makes a substitute. Sorting is
  // done on the new array from `Object.values`, so the stored events keep their order.
  return {
    ...team,
    lineup: squad.filter(player => player.status !== 'SUB'),
    substitutes: squad.filter(player => player.status === 'SUB'),
    events: Object.values(events).sort(byMatchTime),
  };
}

export const FootballLiveStatUtils = {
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

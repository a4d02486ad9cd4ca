/*
 * Turns what has happened in a match into timed annotations for the video player. The playback
 * info names a URL for the first list and a channel for later changes. The list itself is rebuilt
 * from a match state whose incidents are already cut down to those known at its minute, and
 * nothing is stored here, so two readings can be compared to find what to publish.
 */
import type { ContentId } from '@/api/contentModel';
import type { Simulator } from '../simulator/simulator';
import { type Club, getFullName } from './clubs';
import type { Incident } from './incidents';
import { FULL_TIME, findMatch, hasStarted, type Match, type MatchState } from './season';
import { getIncidentPlayer } from './teamStats';

const PERIODS = {
  FIRST_HALF_START: 0,
  FIRST_HALF_END: 45,
  SECOND_HALF_START: 46,
  SECOND_HALF_END: FULL_TIME,
};

export const getAnnotationChannel = ({ id }: Match) => `football_annotations_${id}`;

const toTeam = ({ id, shortName }: Club) => ({ shortName, externalId: { id: `t${id}` } });

/** The `annotations` of a match's playback info. */
export function getAnnotationSource(origin: string, matchId: ContentId) {
  const match = findMatch(matchId);
  return (
    match && {
      json: `${origin}/football/annotations/${match.id}`,
      live: { channelName: getAnnotationChannel(match) },
      metadata: { homeTeam: toTeam(match.home), awayTeam: toTeam(match.away) },
      type: 'FOOTBALL',
    }
  );
}

/**
 * Substitutions give undefined, which makes getAnnotations leave them out. The replace call only
 * touches OWN, which becomes OWN_GOAL; GOAL and PENALTY pass through unchanged.
 */
function getDetails(incident: Incident) {
  switch (incident.kind) {
    case 'goal':
      return { type: 'FOOTBALL_GOAL', goalType: incident.goalType.replace('OWN', 'OWN_GOAL') };
    case 'card':
      return { type: 'FOOTBALL_CARD', cardType: incident.cardType };
    case 'missedPenalty':
      return { type: 'FOOTBALL_MISSED_PENALTY' };
    case 'substitution':
      return undefined;
  }
}

/** The annotations so far, in match order, each at its instant in the live stream. */
export function getAnnotations(match: MatchState, simulator: Simulator) {
  const { startMinute = 0 } = match;
  if (!hasStarted(match)) return [];
  const incidents = match.incidents.flatMap(incident => {
    const details = getDetails(incident);
    const player = { name: getFullName(getIncidentPlayer(match, incident).name) };
    return details
      ? { ...details, matchTime: incident.minute, team: toTeam(match[incident.side]), player }
      : [];
  });
  // The minute has a fraction, so at 45.5 both first-half events are present and the second half's
  // start waits for 46.
  const periods = Object.entries(PERIODS)
    .filter(([, minute]) => minute <= match.minute)
    .map(([event, matchTime]) => ({ type: 'FOOTBALL_PERIOD_EVENT', event, matchTime }));
  // The id holds no player, so when the goal of minute 54 gets another scorer it keeps the id
  // 1801-FOOTBALL_GOAL-54. Subtracting startMinute turns a match minute into a simulator minute:
  // 54 in a match that starts at 52 is minute 2.
  return [...incidents, ...periods]
    .sort((one, other) => one.matchTime - other.matchTime)
    .map(metadata => ({
      id: [match.id, metadata.type, metadata.matchTime].join('-'),
      utcTimestamp: simulator.getStreamTime(metadata.matchTime - startMinute).toISOString(),
      metadata,
    }));
}

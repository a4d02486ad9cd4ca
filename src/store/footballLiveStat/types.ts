import type { ContentId } from '@/api/contentModel';
import type {
  FootballFeedPlayer,
  FootballFeedTeamStats,
  FootballGoalType,
  FootballMatchData,
  FootballPenaltyCardType,
  FootballTeam,
} from '@/api/football';
import type { RecordStatus } from '@/store/recordStatus';

interface MatchEvent {
  /** Derived from the event's content, so that a repeated event is stored once. */
  id: string;
  matchTime: number;
}

interface PlayerEvent extends MatchEvent {
  playerId: string;
  playerFirstName: string;
  playerLastName: string;
}

export interface FootballBooking extends PlayerEvent {
  type: 'BOOKING';
  cardType?: FootballPenaltyCardType;
  reason?: string;
}

export interface FootballGoal extends PlayerEvent {
  type: 'GOAL';
  goalType?: FootballGoalType;
}

export interface FootballSubstitution extends MatchEvent {
  type: 'SUBSTITUTION';
  subInId: string;
  subInFirstName: string;
  subInLastName: string;
  subOffId: string;
  subOffFirstName: string;
  subOffLastName: string;
}

export type FootballMatchEvent = FootballBooking | FootballGoal | FootballSubstitution;

export interface EventIds {
  bookings: string[];
  goals: string[];
  substitutions: string[];
}

export interface FootballPlayer
  extends EventIds,
    Pick<FootballFeedPlayer, 'captain' | 'position' | 'shirtNumber' | 'status'> {
  id: string;
  firstName: string;
  lastName: string;
  /** 1 to 11 in the formation, 0 outside it. */
  formationPlace: number;
}

export interface FootballTeamStats
  extends EventIds,
    Pick<FootballFeedTeamStats, 'side' | 'teamFormation' | 'teamManager' | 'teamRef'> {
  /** The key order of a plain object is the order of the line-up: numeric ids first, rising. */
  players: Record<string, FootballPlayer>;
  events: Record<string, FootballMatchEvent>;
  /** By `FootballMatchStat`. */
  matchTeamData: Record<string, number | string>;
}

export interface FootballLiveStatMatch<TeamStats = FootballTeamStats> {
  matchId: string;
  /** The match's id in realtime messages. */
  externalMatchId: string;
  homeTeam: FootballTeam;
  awayTeam: FootballTeam;
  homeTeamScore?: number;
  awayTeamScore?: number;
  homeTeamStats: TeamStats;
  awayTeamStats: TeamStats;
  matchData: FootballMatchData;
  /** A message has shown that the record is wrong, but not what is right. */
  isOutdated?: boolean;
  /** The total score that was looked up because a message said 0, which can also mean "unchanged". */
  lookedUpScore?: number;
}

export interface PopulatedPlayer extends Omit<FootballPlayer, keyof EventIds> {
  bookings: FootballBooking[];
  goals: FootballGoal[];
  substitutions: FootballSubstitution[];
}

export interface PopulatedTeamStats extends Omit<FootballTeamStats, 'events' | 'players'> {
  lineup: PopulatedPlayer[];
  substitutes: PopulatedPlayer[];
  /** By rising minute. */
  events: FootballMatchEvent[];
}

/** A match as the selectors return it. */
export type PopulatedMatch = FootballLiveStatMatch<PopulatedTeamStats>;

export interface FootballLiveStatState extends RecordStatus {
  /** By the match id of the request. */
  data: Record<string, FootballLiveStatMatch>;
  /** The match that was requested last. The live scores are those of its day. */
  latestId?: ContentId;
}

import type { FootballMatchData, FootballSide, FootballTeam } from '@/api/football';

export interface FootballPlayer {
  id: string;
  firstName: string;
  lastName: string;
  captain: boolean;
  position: string;
  shirtNumber: number;
  status: 'START' | 'SUB';
  /** 1 to 11 in the formation, 0 outside it. */
  formationPlace: number;
  /** Event ids, as in the team's own lists. */
  bookings: string[];
  goals: string[];
  substitutions: string[];
}

/** The id is derived from the event's content, so that a duplicate is stored once. */
export type FootballMatchEvent = { id: string; matchTime: number } & (
  | {
      type: 'BOOKING';
      playerId: string;
      playerFirstName: string;
      playerLastName: string;
      cardType: 'RED' | 'YELLOW' | 'SECOND_YELLOW' | 'STRAIGHT_RED';
      reason?: string;
    }
  | {
      type: 'GOAL';
      playerId: string;
      playerFirstName: string;
      playerLastName: string;
      goalType: 'GOAL' | 'OWN' | 'PENALTY';
    }
  | {
      type: 'SUBSTITUTION';
      subInId: string;
      subInFirstName: string;
      subInLastName: string;
      subOffId: string;
      subOffFirstName: string;
      subOffLastName: string;
    }
);

export interface FootballTeamStats {
  players: Record<string, FootballPlayer>;
  events: Record<string, FootballMatchEvent>;
  bookings: string[];
  goals: string[];
  substitutions: string[];
  matchTeamData: Record<string, number | string>;
  /** The formation's digits, as in "442". */
  teamFormation?: string;
  teamManager?: string;
  side?: FootballSide;
  teamRef?: Record<string, unknown>;
}

export interface FootballLiveStatMatch {
  matchId: string;
  /** The match's id in realtime messages. */
  externalMatchId: string;
  homeTeam: FootballTeam;
  awayTeam: FootballTeam;
  homeTeamScore: number;
  awayTeamScore: number;
  homeTeamStats: FootballTeamStats;
  awayTeamStats: FootballTeamStats;
  matchData: FootballMatchData;
}

export interface FootballLiveStatState {
  isFetching: boolean;
  error: boolean;
  data: Record<string, FootballLiveStatMatch>;
}

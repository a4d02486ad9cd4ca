import type {
  FootballCompetition,
  FootballFeedStandingEntry,
  FootballStandingChanges,
  FootballStandingEntryHighlight,
} from '@/api/football';

export interface FootballStanding {
  competitionName: string;
  competitionLogo?: string;
  roundId: string;
  teamStandingIds: string[];
}

/** One row of a table. */
export interface FootballStandingEntry {
  id: string;
  team: string;
  position: number;
  played: number;
  won: number;
  drawn: number;
  lost: number;
  points: number;
  entryHighlight?: FootballStandingEntryHighlight;
  /** Since the start of the day. */
  change: FootballStandingChanges;
}

/** A table as the selectors return it. */
export interface PopulatedStanding extends Omit<FootballStanding, 'teamStandingIds'> {
  teamStandings: FootballStandingEntry[];
}

/** The tables that come with a match's statistics. */
export interface MatchStandings {
  competition: FootballCompetition;
  standings: { roundId: string; teamStandings?: FootballFeedStandingEntry[] }[];
}

export interface FootballStandingState {
  isFetching: boolean;
  error: boolean;
  standings: Record<string, FootballStanding>;
  teamStandings: Record<string, FootballStandingEntry>;
  ids: string[];
  /** The tables of the match whose statistics were fetched last. */
  matchStandingIds: string[];
  /** The competition of that match. */
  matchCompetitionId?: string;
}

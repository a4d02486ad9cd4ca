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
  entryHighlight?: 'PARTITION_ENTRY';
  /** Since the start of the day. */
  change: 'ASCEND' | 'DESCEND' | 'NO_CHANGE';
}

export interface FootballStandingState {
  isFetching: boolean;
  error: boolean;
  standings: Record<string, FootballStanding>;
  teamStandings: Record<string, FootballStandingEntry>;
  ids: string[];
  /** The tables of the match whose statistics were fetched last. */
  matchStandingIds: string[];
}

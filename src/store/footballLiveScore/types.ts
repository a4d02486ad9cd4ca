import type { FootballLiveScoreMatch } from '@/api/football';

export interface FootballLiveScoreCompetition {
  competitionName: string;
  competitionLogo?: string;
  /** Match ids. */
  matches: string[];
}

export interface FootballLiveScoreState {
  ids: string[];
  competitions: Record<string, FootballLiveScoreCompetition>;
  matches: Record<string, FootballLiveScoreMatch>;
}

/*
 * Describes live scores as stored, with competitions referring to matches by id, and as selected,
 * with the matches filled in.
 */
import type { FootballLiveScoreMatch } from '@/api/football';

export interface FootballLiveScoreCompetition {
  competitionName: string;
  competitionLogo?: string;
  /** Match ids. */
  matches: string[];
}

/** A competition as the selectors return it. */
export interface PopulatedLiveScoreCompetition
  extends Omit<FootballLiveScoreCompetition, 'matches'> {
  matches: FootballLiveScoreMatch[];
}

export interface FootballLiveScoreState {
  /**
   * Competition ids in feed order, which getData follows.
   */
  ids: string[];
  competitions: Record<string, FootballLiveScoreCompetition>;
  matches: Record<string, FootballLiveScoreMatch>;
}

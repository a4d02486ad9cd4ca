/*
 * Describes football matches at each stage: fixtures without a score, results with one, and live
 * matches with both a score and a status. All three carry `matchId` and the two teams, so a match
 * can be followed from one form to the next. `FootballMatchData` adds details but has no id or
 * teams, so whoever holds it must keep track of its match.
 */
import type { ValueOf } from '@/utils/valueOf';
import type { ContentItem } from './contentModel';

export const FootballMatchStatus = {
  PRE_MATCH: 'PRE_MATCH',
  FULL_TIME: 'FULL_TIME',
  POSTPONED: 'POSTPONED',
  ABANDONED: 'ABANDONED',
  LIVE: 'LIVE',
  CANCELLED: 'CANCELLED',
} as const;
export type FootballMatchStatus = ValueOf<typeof FootballMatchStatus>;

export const FootballSide = { HOME: 'HOME', AWAY: 'AWAY' } as const;
export type FootballSide = ValueOf<typeof FootballSide>;

export interface FootballTeam {
  name: string;
  logoImage?: string;
  primaryColor?: string;
  /** The latest results as letters: D, L and W. */
  performance?: { form: string[] };
}

export interface FootballCompetition {
  name: string;
  sponsorshipName?: string;
  horizontalImage?: string;
  stackedImage?: string;
  competitionRef?: { id: string };
}

export interface FootballFixture {
  matchId: string;
  homeTeam: FootballTeam;
  awayTeam: FootballTeam;
  /**
   * `againstTeam` and `side` are optional extras; `homeTeam` and `awayTeam` are present either
   * way.
   */
  againstTeam?: FootballTeam;
  side?: FootballSide;
  competition: FootballCompetition;
  kickOffDate: string;
  live?: boolean;
  matchStatus: FootballMatchStatus;
}

export interface FootballResult {
  matchId: string;
  homeTeam: FootballTeam;
  awayTeam: FootballTeam;
  /**
   * Scores are required here, so 0 is a real score and must not be tested as if it were missing.
   */
  homeTeamScore: number;
  awayTeamScore: number;
  competition: FootballCompetition;
  kickOffDate: string;
  linkedToVods?: boolean;
  partitionClubSide?: FootballSide;
}

export interface FootballLiveScoreMatch {
  matchId: string;
  homeTeam: FootballTeam;
  awayTeam: FootballTeam;
  homeTeamScore: number;
  awayTeamScore: number;
  kickOffDate: string;
  live?: boolean;
  /**
   * Required here, whereas `live` may be absent.
   */
  matchStatus: FootballMatchStatus;
  matchTime?: number;
}

/** Match details other than the score. */
export interface FootballMatchData {
  competition?: FootballCompetition;
  elapsedTime?: number;
  /**
   * Related events and videos are catalogue items, each list wrapped in an object with `items`.
   */
  events?: { items: ContentItem[] };
  kickOffDate?: string;
  matchReports?: { title: string; body: string }[];
  matchStatus?: FootballMatchStatus;
  referee?: string;
  totalAttendance?: number;
  venue?: { stadium?: string };
  vods?: { items: ContentItem[] };
}

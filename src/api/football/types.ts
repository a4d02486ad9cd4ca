import type { ContentItem, PagingInfo } from '@/api/contentModel';
import type * as Enums from './enumerations';

/** Every football id is a string in the app, whichever type the feed sent. */
interface Reference {
  id: string;
}

export interface FootballTeam {
  name: string;
  logoImage?: string;
  primaryColor?: string;
  /** The club's latest results, usually letters of `FootballMatchResult`. */
  performance?: { form: string[] };
}

export interface FootballCompetition {
  name?: string;
  sponsorshipName?: string;
  horizontalImage?: string;
  stackedImage?: string;
  competitionRef?: Reference;
}

interface ListedMatch {
  matchId: string;
  homeTeam: FootballTeam;
  awayTeam: FootballTeam;
  kickOffDate?: string;
}

interface Score {
  homeTeamScore?: number;
  awayTeamScore?: number;
}

export interface FootballFixture extends ListedMatch {
  againstTeam?: FootballTeam;
  /** The side of the user's club. */
  side?: Enums.FootballSide;
  competition?: FootballCompetition;
  live?: boolean;
  matchStatus?: Enums.FootballMatchStatus;
  /** Set by the app for the club's next matches. */
  upNext?: boolean;
}

export interface FootballResult extends ListedMatch, Score {
  competition?: FootballCompetition;
  linkedToVods?: boolean;
  partitionClubSide?: Enums.FootballSide;
}

export interface FootballPageParams {
  rpp?: number;
  lastSeen?: PagingInfo['lastSeen'];
}

export interface FootballMatchPage<Match> {
  matches: Match[];
  pagingResponse?: PagingInfo;
}

export interface FootballFixturesResponse {
  upNextMatches: FootballFixture[];
  upcomingMatches: FootballMatchPage<FootballFixture>;
}

export type FootballResultsResponse = FootballMatchPage<FootballResult>;

export interface FootballLiveScoreMatch extends Score {
  matchId: string;
  /** An update of a known match may leave the teams out. */
  homeTeam?: FootballTeam;
  awayTeam?: FootballTeam;
  kickOffDate?: string;
  live?: boolean;
  matchStatus?: Enums.FootballMatchStatus;
  matchTime?: number;
}

export interface FootballLiveScoreFeedCompetition {
  competition?: FootballCompetition;
  matchLiveScores: FootballLiveScoreMatch[];
}

export interface FootballFeedStandingEntry {
  id: string;
  team: { name: string };
  position: number;
  positionAtStartOfDay?: number;
  played: number;
  won: number;
  drawn: number;
  lost: number;
  points: number;
  entryHighlight?: Enums.FootballStandingEntryHighlight;
  /** Only in realtime messages. */
  competitionRef?: Reference;
}

export interface FootballFeedStanding {
  competitionMatchDay: { roundId: string; competition: FootballCompetition };
  teamStandings?: FootballFeedStandingEntry[];
}

interface PlayerName {
  first: string;
  last: string;
}

export interface FootballFeedPlayer {
  playerRef: Reference;
  playerName: PlayerName;
  captain?: boolean;
  position?: string;
  shirtNumber?: number | string;
  status?: Enums.FootballMatchPlayerStatus;
  playerStats: { type: string; value: number | string }[];
}

export interface FootballFeedBooking {
  playerRef: Reference;
  playerName: PlayerName;
  cardType?: Enums.FootballPenaltyCardType;
  matchTime: number;
  reason?: string;
}

export interface FootballFeedGoal {
  playerRef: Reference;
  playerName: PlayerName;
  goalType?: Enums.FootballGoalType;
  matchTime: number;
}

export interface FootballFeedSubstitution {
  subIn: Reference;
  subOff: Reference;
  subInPlayerName: PlayerName;
  subOffPlayerName: PlayerName;
  matchTime: number;
}

export interface FootballFeedTeamStats {
  players: FootballFeedPlayer[];
  matchTeamData: { type: string; value: number | string }[];
  bookings: FootballFeedBooking[];
  goals: FootballFeedGoal[];
  substitutions: FootballFeedSubstitution[];
  /** The formation's digits, as in "442", or `FootballLiveStatUnknownFormation`. */
  teamFormation?: string;
  teamManager?: string;
  side?: Enums.FootballSide;
  teamRef?: Record<string, unknown>;
  /** Only read in TEAM messages. */
  score?: number;
}

/** Match details other than the score. A message clears a field by sending null. */
export interface FootballMatchData {
  competition?: FootballCompetition | null;
  elapsedTime?: number | null;
  /** The live streams of the match. */
  events?: { items?: ContentItem[] } | null;
  kickOffDate?: string | null;
  matchReports?: { title?: string; body?: string }[] | null;
  matchStatus?: Enums.FootballMatchStatus | null;
  referee?: string;
  totalAttendance?: number | null;
  venue?: { stadium?: string } | null;
  vods?: { items?: ContentItem[] } | null;
}

interface FeedMatch {
  /** The first one is the id by which realtime messages name the match. */
  externalSources: [Reference, ...Reference[]];
}

export interface FootballFeedSides {
  homeTeamStats?: FootballFeedTeamStats;
  awayTeamStats?: FootballFeedTeamStats;
}

export interface FootballMatchStatsResponse
  extends FeedMatch,
    FootballFeedSides,
    FootballMatchData,
    Score {
  matchId: string;
  homeTeam: FootballTeam;
  awayTeam: FootballTeam;
  standings?: { roundId?: string; teamStandings?: FootballFeedStandingEntry[] }[];
  liveScores?: FootballLiveScoreFeedCompetition[];
}

export type FootballLiveStatMessage =
  | { statType: 'TEAM_STANDING'; teamStanding: FootballFeedStandingEntry }
  | { statType: 'LIVE_SCORES'; liveScores: FootballLiveScoreFeedCompetition[] }
  | ({ statType: 'MATCH' } & FeedMatch & FootballMatchData)
  | ({ statType: 'TEAM' } & FeedMatch & FootballFeedSides)
  | ({ statType: 'PLAYER' } & FeedMatch & FootballFeedSides);

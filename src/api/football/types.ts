import type { PagingInfo } from '@/api/contentModel';
import type { Infer, ObjectOf } from '@/utils/schema';
import type * as schemas from './schemas';

export type FootballTeam = Infer<typeof schemas.team>;
export type FootballCompetition = Infer<typeof schemas.competition>;

export interface FootballPageParams {
  rpp?: number;
  lastSeen?: PagingInfo['lastSeen'];
}

export interface FootballMatchPage<Match> {
  matches: Match[];
  pagingResponse?: PagingInfo;
}

export type FootballFixturesResponse = Infer<typeof schemas.fixturesSchema>;
/** The app sets `upNext` for the club's next matches. */
export type FootballFixture = Infer<typeof schemas.fixture> & { upNext?: boolean };

export type FootballResultsResponse = Infer<typeof schemas.resultsSchema>;
export type FootballResult = FootballResultsResponse['matches'][number];

export type FootballLiveScoreFeedCompetition = Infer<typeof schemas.liveScores>[number];
export type FootballLiveScoreMatch = FootballLiveScoreFeedCompetition['matchLiveScores'][number];

export type FootballFeedStandingEntry = Infer<typeof schemas.standingEntry>;
export type FootballFeedStanding = Infer<typeof schemas.standing>;

export type FootballMatchData = ObjectOf<typeof schemas.matchData>;
export type FootballMatchStatsResponse = Infer<typeof schemas.matchStatsSchema>;

export type FootballFeedTeamStats = Infer<typeof schemas.teamStats>;
export type FootballFeedSides = Partial<
  Record<'homeTeamStats' | 'awayTeamStats', FootballFeedTeamStats>
>;
export type FootballFeedPlayer = FootballFeedTeamStats['players'][number];
export type FootballFeedBooking = FootballFeedTeamStats['bookings'][number];
export type FootballFeedGoal = FootballFeedTeamStats['goals'][number];
export type FootballFeedSubstitution = FootballFeedTeamStats['substitutions'][number];

export type FootballLiveStatMessage = Infer<typeof schemas.footballPublicationSchema>['message'];

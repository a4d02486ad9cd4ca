import type { PagingInfo } from '@/api/contentModel';
import type { ExternalProvider } from '@/api/externalProvider';
import type { Infer } from '@/utils/schema';
import type * as schemas from './schemas';

export interface GolfLeaderboardParams {
  rpp?: number;
  lastSeen?: PagingInfo['lastSeen'];
  winProbabilities?: boolean;
  provider?: ExternalProvider;
}

export type GolfLeaderboardPage = Infer<typeof schemas.leaderboardSchema>;
export type GolfLeaderboardPlayer = Infer<typeof schemas.player>;

export interface GolfScorecardParams {
  tournamentExid: string;
  playerExid: string;
  tournamentProvider?: ExternalProvider;
  playerProvider?: ExternalProvider;
}

export type GolfPlayerScorecard = Infer<typeof schemas.scorecardSchema>;
export type GolfRound = GolfPlayerScorecard['rounds'][number];

export type GolfLiveStatMessage = Infer<typeof schemas.golfPublicationSchema>['message'];
export type GolfScorecardMessage = Infer<typeof schemas.scorecardMessage>;

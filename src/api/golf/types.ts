import type { PagingInfo } from '@/api/contentModel';
import type { ExternalProvider } from '@/api/externalProvider';
import type { GolfPlayerStatusType } from './enumerations';

interface Reference {
  id: string;
}

type Figure = number | string;

/** A live update may send any subset of the fields; it clears one by sending null. */
export interface GolfLeaderboardPlayer {
  playerRef: Reference;
  tournamentRef?: Reference;
  rankOrder?: number | null;
  rank?: Figure | null;
  status?: GolfPlayerStatusType | null;
  firstName?: string | null;
  lastName?: string | null;
  nationalities?: { countryCode?: string | null; countryCodeSubdivision?: string | null }[] | null;
  parScore?: Figure | null;
  roundParScore?: Figure | null;
  /** "F" once the round is finished. */
  completedHole?: Figure | null;
  statsHoleNumber?: Figure | null;
  roundTeeTime?: string | number | null;
  roundStartHole?: Figure | null;
  /** Fractions from 0 to 1. */
  probabilityWin?: Figure | null;
  probabilityTop10?: Figure | null;
  probabilityCut?: Figure | null;
}

export interface GolfLeaderboardParams {
  rpp?: number;
  lastSeen?: PagingInfo['lastSeen'];
  winProbabilities?: boolean;
  provider?: ExternalProvider;
}

export interface GolfLeaderboardPage {
  players: GolfLeaderboardPlayer[];
  paging: PagingInfo;
}

export interface GolfRound {
  roundNumber: number;
  holes: { holeNumber: number; order: number; par?: Figure; score?: number; yardage?: Figure }[];
  outScore: number;
  inScore: number;
}

export interface GolfPlayerScorecard {
  playerRef: Reference;
  tournamentRef: Reference;
  rounds: GolfRound[];
}

export interface GolfScorecardParams {
  tournamentExid: string;
  playerExid: string;
  tournamentProvider?: ExternalProvider;
  playerProvider?: ExternalProvider;
}

export interface GolfScorecardMessage {
  statType: 'SCORECARD';
  /** The first one is the golfer. */
  externalSources: Partial<Reference>[];
  rounds: GolfRound[];
}

export type GolfLiveStatMessage =
  | GolfScorecardMessage
  | { statType: 'LEADERBOARD_SCORE'; leaderboardPlayerScores: GolfLeaderboardPlayer[] }
  | {
      statType: 'LEADERBOARD_PROBABILITY';
      leaderboardPlayerProbabilities: GolfLeaderboardPlayer[];
    };

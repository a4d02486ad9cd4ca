export type GolfPlayerStatusType =
  | 'CUT'
  | 'DID_NOT_START'
  | 'DISQUALIFY'
  | 'DISQUALIFY_WITH_CREDIT'
  | 'MADE_CUT_DID_NOT_PLAY'
  | 'PLAYING'
  | 'UNKNOWN'
  | 'WITHDRAW'
  | 'WITHDRAW_WITH_CREDIT';

interface Reference {
  id: string;
}

export interface GolfLeaderboardPlayer {
  playerRef: Reference;
  tournamentRef: Reference;
  rankOrder: number;
  rank?: string | number;
  status?: GolfPlayerStatusType;
  firstName: string;
  lastName: string;
  nationalities?: { countryCode: string; countryCodeSubdivision?: string }[];
  parScore?: number;
  roundParScore?: number;
  /** "F" once the round is finished. */
  completedHole?: string;
  statsHoleNumber?: number;
  roundTeeTime?: string;
  roundStartHole?: number;
  /** Fractions from 0 to 1. */
  probabilityWin?: number | string;
  probabilityTop10?: number | string;
  probabilityCut?: number | string;
}

export interface GolfRound {
  roundNumber: number;
  holes: { holeNumber: number; order: number; par: number; score?: number; yardage: number }[];
  outScore?: number;
  inScore?: number;
}

export interface GolfPlayerScorecard {
  playerRef: Reference;
  tournamentRef: Reference;
  rounds: GolfRound[];
}

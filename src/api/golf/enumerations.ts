import type { ValueOf } from '@/utils/valueOf';

export const GolfPlayerStatusType = {
  CUT: 'CUT',
  DID_NOT_START: 'DID_NOT_START',
  DISQUALIFY: 'DISQUALIFY',
  DISQUALIFY_WITH_CREDIT: 'DISQUALIFY_WITH_CREDIT',
  MADE_CUT_DID_NOT_PLAY: 'MADE_CUT_DID_NOT_PLAY',
  PLAYING: 'PLAYING',
  UNKNOWN: 'UNKNOWN',
  WITHDRAW: 'WITHDRAW',
  WITHDRAW_WITH_CREDIT: 'WITHDRAW_WITH_CREDIT',
} as const;
export type GolfPlayerStatusType = ValueOf<typeof GolfPlayerStatusType>;

export const GolfPlayerType = { AMATEUR: 'AMATEUR', PROFESSIONAL: 'PROFESSIONAL' } as const;
export type GolfPlayerType = ValueOf<typeof GolfPlayerType>;

export const GolfMessageStatType = {
  LEADERBOARD_SCORE: 'LEADERBOARD_SCORE',
  LEADERBOARD_PROBABILITY: 'LEADERBOARD_PROBABILITY',
  SCORECARD: 'SCORECARD',
} as const;
export type GolfMessageStatType = ValueOf<typeof GolfMessageStatType>;

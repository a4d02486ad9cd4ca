import type { ValueOf } from '@/utils/valueOf';

export const FootballLiveStatType = {
  LIVE_SCORES: 'LIVE_SCORES',
  MATCH: 'MATCH',
  PLAYER: 'PLAYER',
  TEAM: 'TEAM',
  TEAM_STANDING: 'TEAM_STANDING',
} as const;
export type FootballLiveStatType = ValueOf<typeof FootballLiveStatType>;

export const FootballLiveStatEvents = {
  BOOKING: 'BOOKING',
  GOAL: 'GOAL',
  SUBSTITUTION: 'SUBSTITUTION',
} as const;
export type FootballLiveStatEvents = ValueOf<typeof FootballLiveStatEvents>;

export const FootballLiveStatPlayerStats = {
  FORMATION_PLACE: 'formation_place',
} as const;

export const FootballMatchPlayerStatus = {
  START: 'START',
  SUB: 'SUB',
} as const;
export type FootballMatchPlayerStatus = ValueOf<typeof FootballMatchPlayerStatus>;

export const FootballMatchStatus = {
  PRE_MATCH: 'PRE_MATCH',
  FULL_TIME: 'FULL_TIME',
  POSTPONED: 'POSTPONED',
  ABANDONED: 'ABANDONED',
  LIVE: 'LIVE',
  CANCELLED: 'CANCELLED',
} as const;
export type FootballMatchStatus = ValueOf<typeof FootballMatchStatus>;

export const FootballSide = {
  HOME: 'HOME',
  AWAY: 'AWAY',
} as const;
export type FootballSide = ValueOf<typeof FootballSide>;

export const FootballSideShort = {
  HOME: 'H',
  AWAY: 'A',
} as const;

export const FootballGoalType = {
  GOAL: 'GOAL',
  OWN: 'OWN',
  PENALTY: 'PENALTY',
} as const;
export type FootballGoalType = ValueOf<typeof FootballGoalType>;

export const FootballPenaltyCardType = {
  RED: 'RED',
  YELLOW: 'YELLOW',
  SECOND_YELLOW: 'SECOND_YELLOW',
  STRAIGHT_RED: 'STRAIGHT_RED',
} as const;
export type FootballPenaltyCardType = ValueOf<typeof FootballPenaltyCardType>;

export const FootballMatchResult = {
  DRAW: 'D',
  LOSE: 'L',
  WIN: 'W',
} as const;
export type FootballMatchResult = ValueOf<typeof FootballMatchResult>;

/** The team statistics as the feed names them. */
export const FootballLiveStatTeamMatchStats = {
  POSSESSION_PERCENTAGE: 'POSSESSION_PERCENTAGE',
  TOTAL_PASSES: 'TOTAL_PASS',
  ACCURATE_PASSES: 'ACCURATE_PASS',
  OFFSIDES: 'TOTAL_OFFSIDE',
  CARDS: 'CARDS',
  CORNER_TAKEN: 'CORNER_TAKEN',
  FOULS: 'FOULS',
  TOUCHES: 'TOUCHES',
  SHOTS: 'SHOTS',
  SHOTS_ON_TARGET: 'SHOTS_ON_TARGET',
  COUNTERS: 'COUNTERS',
  BIG_CHANCES_CREATED: 'BIG_CHANCES_CREATED',
  TOTAL_CROSS: 'TOTAL_CROSS',
  ACCURATE_CROSS: 'ACCURATE_CROSS',
  DUEL_WON: 'DUEL_WON',
  INTERCEPTION: 'INTERCEPTION',
  SAVES: 'SAVES',
  TOTAL_TACKLE: 'TOTAL_TACKLE',
  BLOCKS: 'BLOCKS',
  RECOVERIES: 'RECOVERIES',
} as const;

/** The keys of `matchTeamData` that the screens show. */
export const FootballMatchStat = {
  ...FootballLiveStatTeamMatchStats,
  RED_CARDS: 'RED_CARDS',
} as const;
export type FootballMatchStat = ValueOf<typeof FootballMatchStat>;

/** The `teamFormation` of a team whose formation is not confirmed yet. */
export const FootballLiveStatUnknownFormation = 'Unknown formation';

export const FootballStandingEntryHighlight = {
  PARTITION_ENTRY: 'PARTITION_ENTRY',
} as const;
export type FootballStandingEntryHighlight = ValueOf<typeof FootballStandingEntryHighlight>;

export const FootballStandingChanges = {
  ASCEND: 'ASCEND',
  DESCEND: 'DESCEND',
  NO_CHANGE: 'NO_CHANGE',
} as const;
export type FootballStandingChanges = ValueOf<typeof FootballStandingChanges>;

// The rest of the feed's vocabulary, on which no behaviour depends.

export const FootballMatchType = {
  REGULAR: 'REGULAR',
  CUP: 'CUP',
  CUP_GOLD: 'CUP_GOLD',
  CUP_ENGLISH: 'CUP_ENGLISH',
  CUP_SHORT: 'CUP_SHORT',
  REPLAY: 'REPLAY',
  FIRST_LEG: 'FIRST_LEG',
  SECOND_LEG: 'SECOND_LEG',
  SECOND_LEG_AWAY_GOAL: 'SECOND_LEG_AWAY_GOAL',
  SECOND_LEG_CUP_SHORT: 'SECOND_LEG_CUP_SHORT',
  UNKNOWN: 'UNKNOWN',
} as const;

export const FootballMatchPeriod = {
  PRE_MATCH: 'PRE_MATCH',
  FIRST_HALF: 'FIRST_HALF',
  HALF_TIME: 'HALF_TIME',
  SECOND_HALF: 'SECOND_HALF',
  EXTRA_FIRST_HALF: 'EXTRA_FIRST_HALF',
  EXTRA_SECOND_HALF: 'EXTRA_SECOND_HALF',
  EXTRA_HALF_TIME: 'EXTRA_HALF_TIME',
  SHOOT_OUT: 'SHOOT_OUT',
  FULL_TIME: 'FULL_TIME',
  FULL_TIME_90: 'FULL_TIME_90',
  FULL_TIME_PENS: 'FULL_TIME_PENS',
} as const;

export const FootballMatchStatType = {
  LATEST: 'LATEST',
  RESULT: 'RESULT',
} as const;

export const FootballSubstitutionReason = {
  TACTICAL: 'TACTICAL',
  INJURY: 'INJURY',
} as const;

export const FootballMatchPlayerPosition = {
  GOALKEEPER: 'GOALKEEPER',
  DEFENDER: 'DEFENDER',
  MIDFIELDER: 'MIDFIELDER',
  STRIKER: 'STRIKER',
  SUBSTITUTE: 'SUBSTITUTE',
} as const;

export const FootballPenaltyReason = {
  FOUL: 'Foul',
  ARGUMENT: 'Argument',
  TIME_WASTING: 'Time wasting',
  SIMULATION: 'Simulation',
} as const;

export const FootballLiveStatDataType = {
  FULL: 'FULL',
  PARTIAL: 'PARTIAL',
} as const;

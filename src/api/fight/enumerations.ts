/*
 * Names the fixed values used for fights: images, corners, comparison fields, win methods,
 * outcomes and statuses. Each constant object shares its name with a type made from its values, so
 * one import serves both as value and as type. The label tables are records keyed by the last
 * three types, so a value added there doesn't compile until it has a label.
 */
import type { ValueOf } from '@/utils/valueOf';

export const FighterMediaTypes = {
  BLUE_CORNER: 'BLUE_CORNER',
  RED_CORNER: 'RED_CORNER',
  PROFILE_PHOTO: 'PROFILE_PHOTO',
} as const;
export type FighterMediaTypes = ValueOf<typeof FighterMediaTypes>;

/**
 * The values are lower case because they match the `red` and `blue` properties of `FightStat`; the
 * media types name the same corners in another form.
 */
export const FightCorner = {
  RED: 'red',
  BLUE: 'blue',
} as const;
export type FightCorner = ValueOf<typeof FightCorner>;

/** The fields of the fighter comparison. */
export const FighterStatKey = {
  FIRST_NAME: 'firstName',
  LAST_NAME: 'lastName',
  RECORD: 'record',
  STREAK: 'streak',
  LAST_FIGHT_DATE: 'date',
  RESULT: 'result',
  OUTCOME: 'outcome',
  METHOD: 'method',
  LAST_OPPONENT: 'opponent',
  AGE: 'age',
  HEIGHT: 'height',
  HEIGHT_METRIC: 'heightMetric',
  WEIGHT: 'weight',
  WEIGHT_METRIC: 'weightMetric',
  REACH: 'reach',
  REACH_METRIC: 'reachMetric',
  WINS_BY_KO: 'winsByKo',
  SIG_STRIKES: 'sigStrikes',
  WINS_BY_SUB: 'winsBySub',
  TAKEDOWNS: 'takedowns',
} as const;
export type FighterStatKey = ValueOf<typeof FighterStatKey>;

/**
 * `SUBMISSION` is also a `FightStatus`, but the two have separate labels: "submission" here and
 * "fightSubmission" there. Look a value up in the table of its own type.
 */
export const WinMethod = {
  COULD_NOT_CONTINUE: 'COULD_NOT_CONTINUE',
  DECISION: 'DECISION',
  DECISION_MAJORITY: 'DECISION_MAJORITY',
  DECISION_SPLIT: 'DECISION_SPLIT',
  DECISION_UNANIMOUS: 'DECISION_UNANIMOUS',
  DQ: 'DQ',
  KO_TKO: 'KO_TKO',
  OTHER: 'OTHER',
  OVERTURNED: 'OVERTURNED',
  SUBMISSION: 'SUBMISSION',
  TKO_STOPPAGE: 'TKO_STOPPAGE',
  UNKNOWN: 'UNKNOWN',
} as const;
export type WinMethod = ValueOf<typeof WinMethod>;

export const FightOutcome = {
  WIN: 'WIN',
  LOSS: 'LOSS',
  DRAW: 'DRAW',
  NO_CONTEST: 'NO_CONTEST',
} as const;
export type FightOutcome = ValueOf<typeof FightOutcome>;

/**
 * `ROUND_PAUSE` and the `PAUSE` values are separate entries, each with a label of its own. Lookups
 * need the exact name: "ROUND_PAUSE_GENERIC" isn't a member and gets no label.
 */
export const FightStatus = {
  FIGHT_COMPLETE: 'FIGHT_COMPLETE',
  FIGHT_OPEN: 'FIGHT_OPEN',
  FIGHT_OVER: 'FIGHT_OVER',
  KNOCKDOWN: 'KNOCKDOWN',
  PAUSE: 'PAUSE',
  PAUSE_REASON_DOCTOR: 'PAUSE_REASON_DOCTOR',
  PAUSE_REASON_EYE_POKE: 'PAUSE_REASON_EYE_POKE',
  PAUSE_REASON_GENERIC: 'PAUSE_REASON_GENERIC',
  PAUSE_REASON_LOW_BLOW: 'PAUSE_REASON_LOW_BLOW',
  POSITION: 'POSITION',
  RESULTS: 'RESULTS',
  REVERSAL: 'REVERSAL',
  ROUND_END: 'ROUND_END',
  ROUND_PAUSE: 'ROUND_PAUSE',
  ROUND_START: 'ROUND_START',
  ROUND_UNPAUSE: 'ROUND_UNPAUSE',
  STANDUP: 'STANDUP',
  STAREDOWN: 'STAREDOWN',
  STOP: 'STOP',
  STRIKE: 'STRIKE',
  SUBMISSION: 'SUBMISSION',
  SUBMISSION_ATTEMPT: 'SUBMISSION_ATTEMPT',
  TAKEDOWN: 'TAKEDOWN',
  TAKEDOWN_ATTEMPT: 'TAKEDOWN_ATTEMPT',
  TALE_OF_THE_TAPE: 'TALE_OF_THE_TAPE',
  UNKNOWN: 'UNKNOWN',
  UNOFFICIAL_WINNER_DECISION: 'UNOFFICIAL_WINNER_DECISION',
  UNOFFICIAL_WINNER_KOTKO: 'UNOFFICIAL_WINNER_KOTKO',
  UNOFFICIAL_WINNER_SUBMISSION: 'UNOFFICIAL_WINNER_SUBMISSION',
  WALKOUT: 'WALKOUT',
} as const;
export type FightStatus = ValueOf<typeof FightStatus>;

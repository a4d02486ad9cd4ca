/*
 * Turns the backend's fight values into label keys and short texts. The three tables give a label
 * key for each win method, outcome and status, and the `map` functions look names up in them.
 * `getFightResult` joins two such lookups. What it returns still consists of keys, not translated
 * words.
 */
import type { LabelKey } from '@/services/translations';
import { getOwn } from '@/utils/merge';
import type { FightOutcome, FightStatus, WinMethod } from './enumerations';

export const WinMethodLabel: Record<WinMethod, LabelKey> = {
  COULD_NOT_CONTINUE: 'couldNotContinue',
  DECISION: 'decision',
  DECISION_MAJORITY: 'decisionMajority',
  DECISION_SPLIT: 'decisionSplit',
  DECISION_UNANIMOUS: 'decisionUnanimous',
  DQ: 'disqualified',
  KO_TKO: 'koTko',
  OTHER: 'other',
  OVERTURNED: 'overturned',
  SUBMISSION: 'submission',
  TKO_STOPPAGE: 'tkoStoppage',
  UNKNOWN: 'unknown',
};

export const FightOutcomeLabel: Record<FightOutcome, LabelKey> = {
  WIN: 'win',
  LOSS: 'loss',
  DRAW: 'draw',
  NO_CONTEST: 'noContest',
};

/**
 * The keys can't be derived from the status names: `TALE_OF_THE_TAPE` gives "fightTot" and
 * `ROUND_PAUSE` gives "fightRoundPauseGeneric".
 */
export const FightStatusLabel: Record<FightStatus, LabelKey> = {
  FIGHT_COMPLETE: 'fightComplete',
  FIGHT_OPEN: 'fightOpen',
  FIGHT_OVER: 'fightOver',
  KNOCKDOWN: 'fightKnockdown',
  PAUSE: 'fightPause',
  PAUSE_REASON_DOCTOR: 'fightPauseReasonDoctor',
  PAUSE_REASON_EYE_POKE: 'fightPauseReasonEyePoke',
  PAUSE_REASON_GENERIC: 'fightPauseReasonGeneric',
  PAUSE_REASON_LOW_BLOW: 'fightPauseReasonLowBlow',
  POSITION: 'fightPosition',
  RESULTS: 'fightResults',
  REVERSAL: 'fightReversal',
  ROUND_END: 'fightRoundEnd',
  ROUND_PAUSE: 'fightRoundPauseGeneric',
  ROUND_START: 'fightRoundStart',
  ROUND_UNPAUSE: 'fightRoundUnpause',
  STANDUP: 'fightStandup',
  STAREDOWN: 'fightStareDown',
  STOP: 'fightStop',
  STRIKE: 'fightStrike',
  SUBMISSION: 'fightSubmission',
  SUBMISSION_ATTEMPT: 'fightSubmissionAttempt',
  TAKEDOWN: 'fightTakedown',
  TAKEDOWN_ATTEMPT: 'fightTakedownAttempt',
  TALE_OF_THE_TAPE: 'fightTot',
  UNKNOWN: 'fightUnknown',
  UNOFFICIAL_WINNER_DECISION: 'fightUnofficialWinnerDecision',
  UNOFFICIAL_WINNER_KOTKO: 'fightUnofficialWinnerKOTKO',
  UNOFFICIAL_WINNER_SUBMISSION: 'fightUnoficcialWinnerSubmission',
  WALKOUT: 'fightWalkout',
};

/**
 * These take any string, since the backend may send a name that the tables lack; such a name, or
 * none, gives undefined.
 */
export const mapWinMethods = (winMethod = '') => getOwn(WinMethodLabel, winMethod);
export const mapFightStatus = (status = '') => getOwn(FightStatusLabel, status);
export const mapFightOutcome = (outcome = '') => getOwn(FightOutcomeLabel, outcome);

/** Returns label keys, as in "win - koTko". */
export function getFightResult(outcome?: string, winMethod?: string) {
  const outcomeKey = mapFightOutcome(outcome);
  const methodKey = mapWinMethods(winMethod);
  // The outcome decides: without a known one the result is "-", even if the method is known. "WIN"
  // with an unknown method gives just "win".
  if (!outcomeKey) return '-';
  return methodKey ? `${outcomeKey} - ${methodKey}` : outcomeKey;
}

type FightCounts = Partial<Record<'wins' | 'losses' | 'draws', number | null>>;

/** As in "21-3-0". */
export function formatRecord({ wins, losses, draws }: FightCounts) {
  const counts = [wins, losses, draws];
  // Only a record with all three counts undefined reads "-". Null counts as present and prints as
  // 0, so wins 21, losses 3 and no draws give "21-3-0", and three nulls give "0-0-0".
  return counts.every(count => count === undefined)
    ? '-'
    : counts.map(count => count ?? 0).join('-');
}

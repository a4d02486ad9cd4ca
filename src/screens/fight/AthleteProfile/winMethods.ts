import { getLabel, type LabelKey } from '@/services/translations';
import { getOwn } from '@/utils/merge';

/** The fight history uses other codes than the live statistics do. */
const WinMethodLabel = {
  COULD_NOT_CONTINUE: 'couldNotContinue',
  DECISION_MAJORITY: 'decisionMajority',
  DECISION_SPLIT: 'decisionSplit',
  DECISION_UNANIMOUS: 'decisionUnanimous',
  KO: 'ko',
  KO_TKO: 'koTko',
  OVERTURNED: 'overturned',
  SUBMISSION: 'submission',
  TKO_DOCTOR_STOPPAGE: 'tkoDoctorStoppage',
  TKO_STOPPAGE: 'tkoStoppage',
} as const satisfies Record<string, LabelKey>;

/** Falls back to the code itself. */
export function getMethodText(winMethod = '-') {
  const key = getOwn(WinMethodLabel, winMethod);
  return (key && getLabel(key)) || winMethod;
}

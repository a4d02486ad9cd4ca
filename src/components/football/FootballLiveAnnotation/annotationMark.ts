import type { LiveAnnotation } from '@/api/liveAnnotation';
import { FootballLiveAnnotationUtils } from '@/store/liveAnnotation/annotationTypes';
import { GOAL_MARK, getCardMark, type Mark, OWN_GOAL_MARK } from '../EventMarks';

const { isCard, isGoal, isMissedPenalty, isOwnGoal } = FootballLiveAnnotationUtils;

const MISSED_PENALTY_MARK: Mark = { ...OWN_GOAL_MARK, label: 'footballMissedPenalty' };

/** The timeline shows only goals, missed penalties and known cards. */
export function getAnnotationMark(annotation: LiveAnnotation) {
  if (isMissedPenalty(annotation)) return MISSED_PENALTY_MARK;
  if (isOwnGoal(annotation)) return OWN_GOAL_MARK;
  if (isGoal(annotation)) return GOAL_MARK;
  return isCard(annotation) ? getCardMark(annotation.metadata.cardType) : undefined;
}

/*
 * Chooses the mark of a timeline annotation, or undefined if it should not appear.
 */
import type { LiveAnnotation } from '@/api/liveAnnotation';
import { FootballLiveAnnotationUtils } from '@/store/liveAnnotation/annotationTypes';
import { GOAL_MARK, getCardMark, type Mark, OWN_GOAL_MARK } from '../EventMarks';

const { isDisplayableAnnotation, isGoal, isMissedPenalty, isOwnGoal } = FootballLiveAnnotationUtils;

const MISSED_PENALTY_MARK: Mark = { ...OWN_GOAL_MARK, label: 'footballMissedPenalty' };

/** Unknown kinds of cards have no mark either. */
export function getAnnotationMark(annotation: LiveAnnotation) {
  // The order matters: an own goal is a FOOTBALL_GOAL too and differs only in its `goalType`, so
  // it must be caught before the goal test. What is left is treated as a card.
  if (!isDisplayableAnnotation(annotation)) return undefined;
  if (isMissedPenalty(annotation)) return MISSED_PENALTY_MARK;
  if (isOwnGoal(annotation)) return OWN_GOAL_MARK;
  return isGoal(annotation) ? GOAL_MARK : getCardMark(annotation.metadata.cardType);
}

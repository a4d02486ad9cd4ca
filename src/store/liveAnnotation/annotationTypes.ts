/*
 * Classifies football annotations by their metadata, so callers need not know the type strings.
 * The checks are pure and can overlap.
 */
import type { LiveAnnotation } from '@/api/liveAnnotation';

const isPeriodEvent = ({ metadata }: LiveAnnotation, event: LiveAnnotation['metadata']['event']) =>
  metadata.type === 'FOOTBALL_PERIOD_EVENT' && metadata.event === event;

const isGoal = ({ metadata }: LiveAnnotation) => metadata.type === 'FOOTBALL_GOAL';
const isMissedPenalty = ({ metadata }: LiveAnnotation) =>
  metadata.type === 'FOOTBALL_MISSED_PENALTY';
const isCard = ({ metadata }: LiveAnnotation) => metadata.type === 'FOOTBALL_CARD';

export const FootballLiveAnnotationUtils = {
  isCard,
  isGoal,
  isMissedPenalty,
  isFirstHalfEnd: (annotation: LiveAnnotation) => isPeriodEvent(annotation, 'FIRST_HALF_END'),
  isSecondHalfEnd: (annotation: LiveAnnotation) => isPeriodEvent(annotation, 'SECOND_HALF_END'),
  // An own goal also passes isGoal, so code that tells the two apart has to ask for the own goal
  // first.
  isOwnGoal: (annotation: LiveAnnotation) =>
    isGoal(annotation) && annotation.metadata.goalType === 'OWN_GOAL',
  // Period events do not pass, so half-time and full-time markers can be filtered out of a list.
  isDisplayableAnnotation: (annotation: LiveAnnotation) =>
    isCard(annotation) || isGoal(annotation) || isMissedPenalty(annotation),
};

/*
 * Turns annotation documents and live messages into sessions with one list per half. A document is
 * split by the position of its end markers, while a live annotation has no position and is placed
 * by timestamp. Both ways leave the half-time marker in the first list, where later updates look
 * for it. Updates and deletions copy the lists and leave the stored ones unchanged.
 */
import type { LiveAnnotation } from '@/api/liveAnnotation';
import { FootballLiveAnnotationUtils } from './annotationTypes';
import type { LiveAnnotationResponse, LiveAnnotationSession } from './types';

const { isFirstHalfEnd, isSecondHalfEnd } = FootballLiveAnnotationUtils;

/** Splits the document into halves by position in the list, and drops what follows full time. */
function normalizeData({
  annotations,
  live,
  metadata,
  sessionId,
  type,
}: LiveAnnotationResponse): LiveAnnotationSession {
  const firstHalfAnnotations: LiveAnnotation[] = [];
  const secondHalfAnnotations: LiveAnnotation[] = [];
  let halfTime: LiveAnnotation | undefined;
  let fullTime: LiveAnnotation | undefined;
  // List order matters here: for a, half-time, b, full-time, c, the first half gets a and
  // half-time, the second gets b and full-time, and c is dropped.
  for (const annotation of annotations) {
    if (isFirstHalfEnd(annotation)) halfTime = annotation;
    if (isSecondHalfEnd(annotation)) fullTime = annotation;
    if (fullTime && annotation !== fullTime) continue;
    // The marker itself still belongs to the half it ends, hence the identity check.
    const isSecondHalf = halfTime && annotation !== halfTime;
    (isSecondHalf ? secondHalfAnnotations : firstHalfAnnotations).push(annotation);
  }
  return {
    sessionId,
    firstHalfAnnotations,
    secondHalfAnnotations,
    firstHalfEndTime: halfTime?.metadata.matchTime ?? '',
    secondHalfEndTime: fullTime?.metadata.matchTime ?? '',
    homeTeam: metadata?.homeTeam,
    awayTeam: metadata?.awayTeam,
    live: live?.channelName,
    type,
  };
}

/** Replaces a known annotation in place, and appends a new one to the half of its timestamp. */
function normalizeLiveUpdateData(
  session: LiveAnnotationSession | undefined,
  upserts: LiveAnnotation[],
): LiveAnnotationSession {
  if (!session) return { firstHalfAnnotations: upserts, secondHalfAnnotations: [] };
  const first = [...session.firstHalfAnnotations];
  const second = [...session.secondHalfAnnotations];
  const halfTime = first.find(isFirstHalfEnd);
  for (const upsert of upserts) {
    const isSame = ({ id }: LiveAnnotation) => id === upsert.id;
    // Both halves are searched, so a known annotation keeps its half and place even if its
    // timestamp changed.
    const half = [first, second].find(annotations => annotations.some(isSame));
    if (half) half[half.findIndex(isSame)] = upsert;
    else (halfTime && upsert.utcTimestamp > halfTime.utcTimestamp ? second : first).push(upsert);
  }
  return { ...session, firstHalfAnnotations: first, secondHalfAnnotations: second };
}

function deleteAnnotations(
  session: LiveAnnotationSession | undefined,
  deleted: Pick<LiveAnnotation, 'id'>[],
): LiveAnnotationSession {
  // Matches by id alone, so ids that are not stored have no effect.
  const isKept = (annotation: LiveAnnotation) => !deleted.some(({ id }) => id === annotation.id);
  return {
    ...session,
    firstHalfAnnotations: session?.firstHalfAnnotations.filter(isKept) ?? [],
    secondHalfAnnotations: session?.secondHalfAnnotations.filter(isKept) ?? [],
  };
}

export const LiveAnnotationTransformers = {
  deleteAnnotations,
  normalizeData,
  normalizeLiveUpdateData,
};

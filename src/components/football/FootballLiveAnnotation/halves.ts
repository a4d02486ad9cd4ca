import type { LiveAnnotation } from '@/api/liveAnnotation';
import type { LiveAnnotationSession } from '@/store/liveAnnotation/types';
import { clamp } from '@/utils/clamp';
import { getAnnotationMark } from './annotationMark';

const HALF_LENGTH = 45;
/** Each minute renders a tick, so an absurd end time must not set their number. */
const MAX_HALF_LENGTH = 2 * HALF_LENGTH;

export interface Half {
  start: number;
  end: number;
  annotations: LiveAnnotation[];
}

function getHalf(start: number, endTime: unknown, annotations: LiveAnnotation[]): Half {
  const marked = annotations.filter(getAnnotationMark).map(({ metadata }) => metadata.matchTime);
  const minutes = [endTime, ...marked].map(minute => Math.floor(Number(minute)) || 0);
  const end = clamp(Math.max(...minutes), start + HALF_LENGTH, start + MAX_HALF_LENGTH);
  return { start, end, annotations };
}

/** Stoppage time lengthens a half once its end is known, or something happens in it. */
export const getHalves = (session: LiveAnnotationSession): [Half, Half] => [
  getHalf(0, session.firstHalfEndTime, session.firstHalfAnnotations),
  getHalf(HALF_LENGTH, session.secondHalfEndTime, session.secondHalfAnnotations),
];

/** In percent of the half's width; NaN for an annotation without a minute. */
export const getPosition = ({ start, end }: Half, { metadata }: LiveAnnotation) =>
  Math.round(((Number(metadata.matchTime) - start) / (end - start)) * 100);

import type { AnnotatedTeam, LiveAnnotation } from '@/api/liveAnnotation';

export interface LiveAnnotationSession {
  sessionId: string;
  firstHalfAnnotations: LiveAnnotation[];
  secondHalfAnnotations: LiveAnnotation[];
  firstHalfEndTime: number | string;
  secondHalfEndTime: number | string;
  homeTeam?: AnnotatedTeam;
  awayTeam?: AnnotatedTeam;
  /** The realtime channel of the annotations. */
  live?: string;
  type?: string;
}

export interface LiveAnnotationState {
  /** By video session id. */
  sessions: Record<string, LiveAnnotationSession>;
}

import type { AnnotatedTeam, LiveAnnotation, LiveAnnotationSource } from '@/api/liveAnnotation';

export interface LiveAnnotationRequest extends LiveAnnotationSource {
  sessionId: string;
}

export interface LiveAnnotationResponse extends LiveAnnotationRequest {
  annotations: LiveAnnotation[];
}

/** A session that a message created before any document arrived has only the two lists. */
export interface LiveAnnotationSession {
  sessionId?: string;
  firstHalfAnnotations: LiveAnnotation[];
  secondHalfAnnotations: LiveAnnotation[];
  /** The minute of the half's end marker, or '' without one. */
  firstHalfEndTime?: number | string;
  secondHalfEndTime?: number | string;
  homeTeam?: AnnotatedTeam;
  awayTeam?: AnnotatedTeam;
  /** The realtime channel of the annotations. */
  live?: string;
  type?: string;
}

export interface LiveAnnotationState {
  /** By video session id. */
  sessions: Record<string, LiveAnnotationSession>;
  /** The last request for each session's document. */
  requests: Record<string, LiveAnnotationRequest>;
  /** Whether that request has failed. */
  hasFailed: Record<string, boolean>;
}

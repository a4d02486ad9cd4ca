/*
 * Defines the actions through which live annotations are requested, stored and changed. Each
 * payload names its session, so the annotations of several videos can be kept apart.
 */
import type { LiveAnnotation } from '@/api/liveAnnotation';
import { type ActionOf, createAction } from '@/store/createAction';
import type { LiveAnnotationRequest, LiveAnnotationResponse } from './types';

/**
 * The constant assertion keeps the literal types, by which a switch can tell the payloads apart.
 */
export const LiveAnnotationActionTypes = {
  FETCH_REQUEST: '[LiveAnnotation] FETCH_REQUEST',
  FETCH_SUCCESS: '[LiveAnnotation] FETCH_SUCCESS',
  FETCH_FAILURE: '[LiveAnnotation] FETCH_FAILURE',
  ADD_LIVE_ANNOTATION: '[LiveAnnotation] ADD_LIVE_ANNOTATION',
  DELETE_LIVE_ANNOTATION: '[LiveAnnotation] DELETE_LIVE_ANNOTATION',
} as const;

export const LiveAnnotationActions = {
  fetchRequest: (payload: LiveAnnotationRequest) =>
    createAction(LiveAnnotationActionTypes.FETCH_REQUEST, payload),
  fetchSuccess: (payload: LiveAnnotationResponse) =>
    createAction(LiveAnnotationActionTypes.FETCH_SUCCESS, payload),
  // The session is all that a failure reports; the payload has no room for an error.
  fetchFailure: (payload: { sessionId: string }) =>
    createAction(LiveAnnotationActionTypes.FETCH_FAILURE, payload),
  addLiveAnnotation: (payload: { sessionId: string; liveAnnotations: LiveAnnotation[] }) =>
    createAction(LiveAnnotationActionTypes.ADD_LIVE_ANNOTATION, payload),
  // The ids are enough to delete, though whole annotations fit the type as well.
  deleteLiveAnnotation: (payload: {
    sessionId: string;
    liveAnnotations: Pick<LiveAnnotation, 'id'>[];
  }) => createAction(LiveAnnotationActionTypes.DELETE_LIVE_ANNOTATION, payload),
};
export type LiveAnnotationAction = ActionOf<typeof LiveAnnotationActions>;

import type { LiveAnnotationState } from './types';

export const liveAnnotationInitialState: LiveAnnotationState = { sessions: {} };

export const liveAnnotationReducer = (state = liveAnnotationInitialState) => state;

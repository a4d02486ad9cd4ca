import type { LiveAnnotationState } from './types';

const initialState: LiveAnnotationState = { sessions: {} };

export const liveAnnotationReducer = (state = initialState) => state;

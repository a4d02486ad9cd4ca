import type { VideoState } from './types';

export const videoInitialState: VideoState = { sessions: {} };

export const videoReducer = (state = videoInitialState) => state;

import { type VideoAction, VideoActionTypes } from './actions';
import type { VideoState } from './types';

export const videoInitialState: VideoState = { sessions: {} };

export const videoReducer = (state = videoInitialState, action: VideoAction): VideoState =>
  action.type === VideoActionTypes.SET_CURRENT_VIDEO
    ? { ...state, currentVideo: action.payload }
    : state;

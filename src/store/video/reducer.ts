import { type VideoAction, VideoActionTypes } from './actions';
import type { VideoState } from './types';

const initialState: VideoState = { sessions: {} };

export const videoReducer = (state = initialState, action: VideoAction): VideoState =>
  action.type === VideoActionTypes.SET_CURRENT_VIDEO
    ? { ...state, currentVideo: action.payload }
    : state;

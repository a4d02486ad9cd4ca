import { type ActionOf, createAction } from '@/store/createAction';
import type { CurrentVideo } from './types';

export const VideoActionTypes = {
  SET_CURRENT_VIDEO: '[Video] SET_CURRENT_VIDEO',
} as const;

export const VideoActions = {
  setCurrentVideo: (video: CurrentVideo | undefined) =>
    createAction(VideoActionTypes.SET_CURRENT_VIDEO, video),
};
export type VideoAction = ActionOf<typeof VideoActions>;

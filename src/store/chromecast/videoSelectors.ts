// Separate from `selectors.ts`, which every screen imports, to keep the video selectors lazy.
import type { ContentId } from '@/api/contentModel';
import type { RootState } from '@/store/slices';
import { VideoSelectors } from '@/store/video/selectors';
import { getChromecastState, getChromecastVideoSessionId } from './selectors';
import { ChromecastMediaStates } from './types';

/**
 * Gives undefined both before a video has been set and when its session is no longer found.
 */
export function getChromecastVideoSession(state: RootState) {
  const sessionId = getChromecastVideoSessionId(state);
  return sessionId ? VideoSelectors.getVideoSession(state, sessionId) : undefined;
}

export const getChromecastEventInfo = (state: RootState) => getChromecastVideoSession(state)?.video;

/**
 * Ids are compared as strings, so 12 matches "12". With no video set and no id given, "null" is
 * compared with "undefined", which does not match.
 */
export function hasEndedOnReceiver(state: RootState, id?: ContentId) {
  const { videoEnded, videoId } = getChromecastState(state);
  return videoEnded && String(videoId) === String(id);
}

/**
 * A video that is pending, buffering or paused does not count.
 */
export function isPlayingOnReceiver(state: RootState, id?: ContentId) {
  const { mediaState, videoId } = getChromecastState(state);
  return mediaState === ChromecastMediaStates.PLAYING && String(videoId) === String(id);
}

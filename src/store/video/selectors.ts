import { createSelector, weakMapMemoize } from 'reselect';
import type { ContentItem } from '@/api/contentModel';
import { getContent } from '@/store/content/baseSelectors';
import type { RootState } from '@/store/slices';
import { UpNextSelectors } from '@/store/upNext/selectors';
import { makeGetRelatedVideos } from './relatedVideos';
import type { StoredVideoSession, StreamInfo, VideoSession } from './types';

const getVideoState = (state: RootState) => state.video;
export const getAudioTrackLanguage = (state: RootState) => getVideoState(state).audioTrackLanguage;

const wasRequested = (
  session: Partial<StoredVideoSession> | undefined,
  sessionId: string,
): session is StoredVideoSession => session?.identifier?.sessionId === sessionId;

function getStoredSession(state: RootState, sessionId: string) {
  const session = getVideoState(state).sessions[sessionId];
  return wasRequested(session, sessionId) ? session : undefined;
}

const composeVideo = weakMapMemoize((item?: ContentItem, streamInfo?: StreamInfo) => ({
  ...item,
  ...streamInfo,
}));

/**
 * The item is read from the content slice, so that its changes reach the player at once. A language
 * change empties that slice, but must not end playback.
 */
function getVideo(state: RootState, sessionId: string) {
  const session = getStoredSession(state, sessionId);
  if (!session) return undefined;
  const { videoId, videoType } = session.identifier;
  return composeVideo(getContent(state, videoId, videoType) ?? session.video, session.streamInfo);
}

const makeGetVideoSession = () =>
  createSelector(
    [getStoredSession, getVideo, UpNextSelectors.getUpNextDataFormatted],
    (session, video = {}, upNext): VideoSession | undefined =>
      session && { ...session, video, ...(upNext.length > 0 && { upNext }) },
  );

export const VideoSelectors = {
  getVideoState,
  getVideoSession: makeGetVideoSession(),
  getRelatedVideos: makeGetRelatedVideos(),
  getAudioTrackLanguage,

  makeGetVideoState: () => getVideoState,
  makeGetVideoSession,
  makeGetRelatedVideos,
  makeGetAudioTrackLanguage: () => getAudioTrackLanguage,
};

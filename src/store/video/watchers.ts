/*
 * Loads and reloads the video sessions that the player uses. Both paths go through `loadVideo`,
 * which refreshes the item, checks that it can be watched and then gets its streams and chapters.
 * The result goes to the store as a success action, while a refused access, missing streams or a
 * thrown error end in a failure action with the session's id. A reload needs a stored session and
 * gives way to a newer one with the same id.
 */
import type { Action } from 'redux';
import { all, call, put, race, select, take } from 'typed-redux-saga';
import type { ContentByIdRequest } from '@/api/content';
import {
  getContentType,
  getIsUpcomingEvent,
  IncludePlaybackDetailsType,
  isWatchable,
} from '@/api/contentModel';
import { hasStreamInfo, VideoApi } from '@/api/video';
import { sendRequest } from '@/platform/http';
import { isTemporary } from '@/services/http/HttpError';
import { getAnnotations, SECONDS } from '@/services/player/vtt';
import { ContentActions } from '@/store/content/actions';
import { ContentSelectors } from '@/store/content/selectors';
import { handleFetchContentById } from '@/store/content/watchers';
import { onLatest } from '@/store/effects';
import { LiveAnnotationActions } from '@/store/liveAnnotation/actions';
import { UpNextActions, UpNextActionTypes } from '@/store/upNext/actions';
import { VideoActions, VideoActionTypes } from './actions';
import { VideoSelectors } from './selectors';
import { VideoTransformers } from './streams';
import { type StreamInfo, VideoError, type VideoSession, type VideoSessionRequest } from './types';

/** Playback waits for the chapter files, so it starts without them if they take longer. */
const CHAPTERS_TIMEOUT = 5000;

export function* videoSagas() {
  // Creating and updating share a handler, so an update loads everything again and ends in the
  // same success or failure action as a creation.
  yield onLatest(VideoActionTypes.CREATE_VIDEO_SESSION_REQUEST, handleCreateSession);
  yield onLatest(VideoActionTypes.UPDATE_VIDEO_SESSION_REQUEST, handleCreateSession);
  yield onLatest(VideoActionTypes.RELOAD_VIDEO_SESSION_REQUEST, handleReloadSession);
}

function* handleCreateSession({ payload }: { type: string; payload: VideoSessionRequest }) {
  const { sessionId, adConfig, playlistId, seasonId, resumePosition } = payload;
  // Only builds the effect, so the result has to be yielded to reach the store.
  const fail = (error: unknown) =>
    put(VideoActions.createVideoSessionFailure({ sessionId, error }));
  try {
    const includePlaybackDetails = payload.includePlaybackDetails ?? IncludePlaybackDetailsType.URL;
    const loaded = yield* loadVideo(sessionId, {
      ...toItemRequest(payload),
      includePlaybackDetails,
    });
    if (!loaded) return yield* fail(VideoError.NO_ACCESS);
    // Runs after the access check and before the success action, so a refused video requests
    // nothing here and a granted one waits for the outcome.
    if (payload.shouldFetchUpNext) yield* fetchUpNext(payload);

    const { video } = loaded;
    // An upcoming event may have no streams yet, so its session is still created without them. Any
    // other video without streams fails.
    if (!hasStreamInfo(video) && !getIsUpcomingEvent(video.type, video.live, video.startDate)) {
      return yield* fail(VideoError.NO_HLS_URL);
    }
    const session = { sessionId, adConfig, playlistId, seasonId, resumePosition, ...loaded };
    yield* put(VideoActions.createVideoSessionSuccess(session));
  } catch (error) {
    yield* fail(error);
  }
}

/** Matches another request for the session and its streams, which may be those of another video. */
const replacesSession =
  (sessionId: string) =>
  ({ type, payload }: Action & { payload?: { sessionId?: string } }) =>
    (type === VideoActionTypes.CREATE_VIDEO_SESSION_REQUEST ||
      type === VideoActionTypes.CREATE_VIDEO_SESSION_SUCCESS) &&
    payload?.sessionId === sessionId;

function* handleReloadSession({
  payload: { sessionId },
}: ReturnType<typeof VideoActions.reloadVideoSessionRequest>) {
  const session = yield* select(state => VideoSelectors.getVideoSession(state, sessionId));
  if (!session) return;
  // The race cancels the reload once the session is replaced, so late streams of the earlier video
  // can't overwrite the new ones. Actions for other session ids leave it running.
  yield* race([call(reloadSession, session.identifier), take(replacesSession(sessionId))]);
}

function* reloadSession({ sessionId, ...video }: VideoSession['identifier']) {
  const fail = (error: unknown) =>
    put(VideoActions.reloadVideoSessionFailure({ sessionId, error }));
  try {
    const loaded = yield* loadVideo(sessionId, toItemRequest(video));
    if (!loaded) return yield* fail(VideoError.NO_ACCESS);
    // Unlike a creation, a reload makes no exception for upcoming events: without streams it
    // fails.
    if (!hasStreamInfo(loaded.video)) return yield* fail(VideoError.NO_HLS_URL);
    yield* put(VideoActions.reloadVideoSessionSuccess({ sessionId, ...loaded }));
  } catch (error) {
    yield* fail(error);
  }
}

/**
 * Falls back to the given type when `getContentType` has no match for it.
 */
const toItemRequest = (video: Pick<VideoSessionRequest, 'videoId' | 'videoType'>) => ({
  id: video.videoId,
  type: getContentType(video.videoType) ?? video.videoType,
});

/** Refreshes the item and fetches its streams and chapters. Returns null without access. */
function* loadVideo(sessionId: string, request: ContentByIdRequest) {
  const refresh = ContentActions.fetchContentByIdRequest({ ...request, force: true });
  // The refresh hands back its error as a value, so an item that is already stored and watchable
  // still plays after a failed refresh.
  const error = yield* call(handleFetchContentById, refresh);
  const item = yield* select(ContentSelectors.getContent, request.id, request.type);
  // With a temporary error the question of access stays open, so the error is thrown for the
  // caller to report. Otherwise the null becomes `NO_ACCESS`.
  if (!item || !isWatchable(item)) {
    // Only a response from the backend can refuse the access.
    if (isTemporary(error)) throw error;
    return null;
  }

  const playbackInfo = yield* call(VideoApi.getPlaybackInfo, request, item.playerUrlCallback);
  const streamInfo = VideoTransformers.normalizeStreamData(playbackInfo);
  const chapters = yield* call(handleGetAnnotations, streamInfo);
  const source = playbackInfo?.annotations;
  if (source?.json) {
    // Live annotations load separately: this only dispatches the request, and the session doesn't
    // wait for the result.
    yield* put(LiveAnnotationActions.fetchRequest({ ...source, json: source.json, sessionId }));
  }
  const annotations = chapters?.map(({ start, part, thumbnailUrl }) => ({
    position: start,
    name: part[0] ?? '',
    thumbnail: thumbnailUrl,
  }));
  // The stream fields are spread last, so they win over fields of the same name in the item.
  return { annotations, streamInfo, video: { ...item, ...streamInfo } };
}

const fetchFile = (url: string) =>
  sendRequest(url, { method: 'GET', headers: {}, timeout: CHAPTERS_TIMEOUT });

/** The chapter cues, with their start in seconds; null if there are none or they fail to load. */
export async function handleGetAnnotations({ annotations }: StreamInfo) {
  // Chapters need both files, so a single URL counts as having none.
  if (!annotations?.titles || !annotations.thumbnails) return null;
  try {
    const urls = { chaptersUrl: annotations.titles, thumbnailsUrl: annotations.thumbnails };
    const cues = await getAnnotations(urls, fetchFile);
    // Fractions are cut off, not rounded: a cue at 12.7 seconds starts at 12.
    return cues.map(cue => ({ ...cue, start: Math.trunc(cue.start / SECONDS) }));
  } catch {
    return null;
  }
}

/**
 * Returns on success and on failure alike, so a failed request here doesn't fail the session.
 */
function* fetchUpNext(request: VideoSessionRequest) {
  const { playlistId, sessionId, size, videoId, watchlistId, watchlistOwnerId } = request;
  // The wait starts before the request, so that an immediate result is not missed.
  yield* all([
    take([UpNextActionTypes.FETCH_SUCCESS, UpNextActionTypes.FETCH_FAILURE]),
    put(
      UpNextActions.fetchRequest({
        playlistId,
        sessionId,
        size,
        videoId,
        watchlistId,
        watchlistOwnerId,
      }),
    ),
  ]);
}

/*
 * Turns the stored keys of a session into content items, either as separate preceding and
 * following lists with the request state or as one list in playing order. A session without an
 * entry reads as the initial one, which is loading and has no videos.
 */
import { createSelector } from 'reselect';
import { type ContentItem, getVodKey } from '@/api/contentModel';
import { getItemsByKeys } from '@/store/getItemsByKeys';
import type { RootState } from '@/store/slices';
import { initialSingleState } from './reducer';

const getState = (state: RootState) => state.upNext;
const getSessionData = (state: RootState, sessionId: string) =>
  getState(state)[sessionId] ?? initialSingleState;
const getPrecedingVods = (state: RootState, sessionId: string) =>
  getItemsByKeys(getSessionData(state, sessionId).precedingIds, state.content.contents);
const getFollowingVods = (state: RootState, sessionId: string) =>
  getItemsByKeys(getSessionData(state, sessionId).followingIds, state.content.contents);

/** The session's current video, if it has adjacent videos. */
function getVideo(state: RootState, sessionId: string) {
  const { videoId, precedingIds, followingIds } = getSessionData(state, sessionId);
  // The current video alone does not make a playlist, so the formatted list stays empty during a
  // session's first fetch.
  if (videoId === null || precedingIds.length + followingIds.length === 0) return undefined;
  return state.content.contents[getVodKey(videoId)];
}

/**
 * Each call creates a selector with its own cache, so that consumers showing different sessions
 * need not share one.
 */
const makeGetUpNextData = () =>
  createSelector(
    [
      getSessionData,
      getPrecedingVods,
      getFollowingVods,
      (_: RootState, sessionId: string) => sessionId,
    ],
    ({ error, isFetching, playlistId, videoId }, precedingVods, followingVods, sessionId) => ({
      error,
      isFetching,
      playlistId,
      videoId,
      sessionId,
      precedingVods,
      followingVods,
    }),
  );

/**
 * One shared array keeps the empty result the same reference on every recomputation, so consumers
 * that compare by reference see no change.
 */
const NO_ITEMS: ContentItem[] = [];

/** The preceding videos, the current video and the following videos, as one list. */
const makeGetUpNextDataFormatted = () =>
  createSelector(
    [getPrecedingVods, getVideo, getFollowingVods],
    (precedingVods, video, followingVods) =>
      video ? [...precedingVods, video, ...followingVods] : NO_ITEMS,
  );

export const UpNextSelectors = {
  getState,
  getSessionData,
  getUpNextData: makeGetUpNextData(),
  getUpNextDataFormatted: makeGetUpNextDataFormatted(),

  makeGetState: () => getState,
  makeGetUpNextData,
  makeGetUpNextDataFormatted,
};

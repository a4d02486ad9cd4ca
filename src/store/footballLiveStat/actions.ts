/*
 * Defines the actions for the statistics of single football matches: loading, silent refreshing
 * and live messages. Apart from a failure, which may come without a payload, each action names its
 * match, so that several matches can be handled side by side.
 */
import type { ContentId } from '@/api/contentModel';
import type { FootballLiveStatMessage, FootballMatchStatsResponse } from '@/api/football';
import { type ActionOf, createAction } from '@/store/createAction';

export const FootballLiveStatActionTypes = {
  FETCH_REQUEST: '[FootballLiveStat] FETCH_REQUEST',
  FETCH_SUCCESS: '[FootballLiveStat] FETCH_SUCCESS',
  FETCH_FAILURE: '[FootballLiveStat] FETCH_FAILURE',
  REFRESH_REQUEST: '[FootballLiveStat] REFRESH_REQUEST',
  ON_LIVE_MESSAGE: '[FootballLiveStat] ON_LIVE_MESSAGE',
  LIVE_UPDATE: '[FootballLiveStat] LIVE_UPDATE',
} as const;

export const FootballLiveStatActions = {
  fetchRequest: (payload: { matchId: ContentId }) =>
    createAction(FootballLiveStatActionTypes.FETCH_REQUEST, payload),
  // The match id travels beside the data, so a late response can still be assigned to the match it
  // was requested for.
  fetchSuccess: (payload: { matchId: ContentId; data: FootballMatchStatsResponse }) =>
    createAction(FootballLiveStatActionTypes.FETCH_SUCCESS, payload),
  /** Without a match after a message that no stored match could take. */
  fetchFailure: (payload?: { matchId: ContentId; isNotFound?: boolean }) =>
    createAction(FootballLiveStatActionTypes.FETCH_FAILURE, payload),
  /** Replaces a stored match without showing a loader in the meantime. */
  refreshRequest: (payload: { matchId: ContentId }) =>
    createAction(FootballLiveStatActionTypes.REFRESH_REQUEST, payload),
  // Holds the incoming message under message, whereas liveUpdate holds one under data. The two
  // types must stay distinct, or a handler could not tell an arriving message from an update to be
  // stored.
  onLiveMessage: (payload: { matchId: ContentId; message: FootballLiveStatMessage }) =>
    createAction(FootballLiveStatActionTypes.ON_LIVE_MESSAGE, payload),
  liveUpdate: (payload: { matchId: ContentId; data: FootballLiveStatMessage }) =>
    createAction(FootballLiveStatActionTypes.LIVE_UPDATE, payload),
};
/**
 * Derived from the creators, so their payload types need no second declaration.
 */
export type FootballLiveStatAction = ActionOf<typeof FootballLiveStatActions>;

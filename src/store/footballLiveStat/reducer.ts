import type { ContentId } from '@/api/contentModel';
import { getOwn, keepUnchanged } from '@/utils/merge';
import { type FootballLiveStatAction, FootballLiveStatActionTypes } from './actions';
import { isCorrection } from './corrections';
import { FootballLiveStatTransformers } from './matchFeed';
import type { FootballLiveStatMatch, FootballLiveStatState } from './types';

const initialState: FootballLiveStatState = { isFetching: false, error: false, data: {} };

const { normalizeData, normalizeLiveUpdateData } = FootballLiveStatTransformers;

const withMatch = (
  state: FootballLiveStatState,
  matchId: ContentId,
  match: FootballLiveStatMatch,
) =>
  keepUnchanged(state, {
    isFetching: false,
    error: false,
    data: { ...state.data, [matchId]: match },
  });

export function footballLiveStatReducer(
  state = initialState,
  action: FootballLiveStatAction,
): FootballLiveStatState {
  switch (action.type) {
    case FootballLiveStatActionTypes.FETCH_REQUEST:
      return { ...state, isFetching: true, error: false };
    case FootballLiveStatActionTypes.FETCH_SUCCESS:
      return withMatch(state, action.payload.matchId, normalizeData(action.payload.data));
    case FootballLiveStatActionTypes.FETCH_FAILURE:
      return { ...state, isFetching: false, error: true, failedId: action.payload?.matchId };
    case FootballLiveStatActionTypes.LIVE_UPDATE: {
      const { matchId, data } = action.payload;
      const match = getOwn(state.data, matchId);
      if (!match) return state;
      const updated = normalizeLiveUpdateData(data, match);
      const isOutdated = match.isOutdated || isCorrection(data, match, updated);
      return withMatch(state, matchId, isOutdated ? { ...updated, isOutdated } : updated);
    }
    default:
      return state;
  }
}

/*
 * Applies live score feeds to the store. Both cases hand the old and new state to keepUnchanged,
 * and a full load replaces all competitions and matches.
 */
import { keepUnchanged } from '@/utils/merge';
import { type FootballLiveScoreAction, FootballLiveScoreActionTypes } from './actions';
import { FootballLiveScoreTransformers } from './mergeScores';
import type { FootballLiveScoreState } from './types';

const initialState: FootballLiveScoreState = { ids: [], competitions: {}, matches: {} };

const { normalizeData } = FootballLiveScoreTransformers;

export function footballLiveScoreReducer(
  state = initialState,
  action: FootballLiveScoreAction,
): FootballLiveScoreState {
  switch (action.type) {
    case FootballLiveScoreActionTypes.FETCH_SUCCESS:
      return keepUnchanged(state, normalizeData(state, action.payload, false));
    case FootballLiveScoreActionTypes.UPDATE_MATCH: {
      const { matches } = normalizeData(state, action.payload, true);
      // Only matches are taken over. An update may name a single competition, and using its ids
      // would remove the others from the list.
      return keepUnchanged(state, { ...state, matches });
    }
    default:
      return state;
  }
}

/*
 * Keeps the stored matches by id, together with the status of the requests and the match requested
 * last. A response replaces the record of its match, whereas a live message is merged into the
 * record and may mark it as outdated. Requests set `latestId` at once, which lets the saga
 * recognise a late response.
 */
import type { ContentId } from '@/api/contentModel';
import { failed, loaded, type RecordStatus, requested } from '@/store/recordStatus';
import { getOwn, keepUnchanged } from '@/utils/merge';
import { type FootballLiveStatAction, FootballLiveStatActionTypes } from './actions';
import { getCorrection, getTotalScore } from './corrections';
import { FootballLiveStatTransformers } from './matchFeed';
import type { FootballLiveStatMatch, FootballLiveStatState } from './types';

const initialState: FootballLiveStatState = { isFetching: false, error: false, data: {} };

const { normalizeData, normalizeLiveUpdateData } = FootballLiveStatTransformers;

/**
 * Goes through `keepUnchanged` so that a message without news does not replace the state. Live
 * updates pass no status and thus store the default one.
 */
const withMatch = (
  state: FootballLiveStatState,
  matchId: ContentId,
  match: FootballLiveStatMatch,
  status: RecordStatus = { isFetching: false, error: false },
) => keepUnchanged(state, { ...state, ...status, data: { ...state.data, [matchId]: match } });

export function footballLiveStatReducer(
  state = initialState,
  action: FootballLiveStatAction,
): FootballLiveStatState {
  switch (action.type) {
    case FootballLiveStatActionTypes.FETCH_REQUEST: {
      const { matchId } = action.payload;
      return { ...state, ...requested(matchId, state), latestId: matchId };
    }
    case FootballLiveStatActionTypes.REFRESH_REQUEST:
      // Unlike a fetch, a refresh does not touch the loading flag.
      return { ...state, latestId: action.payload.matchId };
    case FootballLiveStatActionTypes.FETCH_SUCCESS: {
      const { matchId, data } = action.payload;
      const match = normalizeData(data);
      // Read from the old record, because the new one is built from the response alone. A lookup
      // that confirmed 1 is kept while the total is still 1 and dropped when it is 0.
      const lookedUpScore = getOwn(state.data, matchId)?.lookedUpScore;
      // A new total forgets it: after a disallowed goal, the next one leads to the same total again.
      const isStillKnown = lookedUpScore === getTotalScore(match);
      const stored = isStillKnown ? { ...match, lookedUpScore } : match;
      return withMatch(state, matchId, stored, loaded(matchId, state));
    }
    case FootballLiveStatActionTypes.FETCH_FAILURE: {
      // Without a payload the failure belongs to no request, so just the flags change.
      if (!action.payload) return { ...state, isFetching: false, error: true };
      const { matchId, isNotFound } = action.payload;
      return { ...state, ...failed(matchId, state, isNotFound) };
    }
    case FootballLiveStatActionTypes.LIVE_UPDATE: {
      const { matchId, data } = action.payload;
      const match = getOwn(state.data, matchId);
      if (!match) return state;
      const updated = normalizeLiveUpdateData(data, match);
      // The correction is worked out from the match both before and after the message, so the old
      // one must still be at hand here.
      return withMatch(state, matchId, { ...updated, ...getCorrection(data, match, updated) });
    }
    default:
      return state;
  }
}

import { type ExternalEPGAction, ExternalEPGActionTypes } from './actions';
import { ExternalEPGTransformers } from './transformers';
import type { ExternalEPGState } from './types';

export const externalEPGInitialState: ExternalEPGState = {
  canFetchMore: false,
  data: {},
  error: false,
  ids: [],
  isFetching: true,
  isFetchingNext: false,
  fromTs: 0,
  toTs: 0,
  lastSeen: 0,
};

export function externalEPGReducer(
  state = externalEPGInitialState,
  action: ExternalEPGAction,
): ExternalEPGState {
  switch (action.type) {
    case ExternalEPGActionTypes.FETCH_REQUEST: {
      const { epgId, fromTs, toTs } = action.payload;
      // Another guide's programmes would show if this request failed.
      const kept = epgId === state.epgId ? state : externalEPGInitialState;
      return { ...kept, epgId, fromTs, toTs, isFetching: true, isFetchingNext: false };
    }
    case ExternalEPGActionTypes.FETCH_NEXT_PAGE_REQUEST:
      return { ...state, isFetchingNext: true };
    case ExternalEPGActionTypes.FETCH_SUCCESS:
    case ExternalEPGActionTypes.FETCH_NEXT_PAGE_SUCCESS: {
      const { epg, pagingResponse } = action.payload;
      const append = action.type === ExternalEPGActionTypes.FETCH_NEXT_PAGE_SUCCESS;
      return {
        ...state,
        ...ExternalEPGTransformers.normalizeData(state, epg, append),
        canFetchMore: pagingResponse.moreDataAvailable,
        lastSeen: pagingResponse.lastSeen,
        isFetching: false,
        isFetchingNext: false,
        error: false,
      };
    }
    case ExternalEPGActionTypes.FETCH_FAILURE:
      return { ...state, isFetching: false, isFetchingNext: false, error: true };
    default:
      return state;
  }
}

/*
 * Keeps the programmes of one external guide and time range, page by page. A first request resets
 * the list and records what it is for, and each success stores programmes along with the position
 * for the next page. Failures of both kinds of request go through failPage.
 */
import { failPage, idleList, requestNextPage } from '@/store/paging';
import { type ExternalEPGAction, ExternalEPGActionTypes } from './actions';
import { ExternalEPGTransformers } from './transformers';
import type { ExternalEPGState } from './types';

/**
 * isFetching comes after the spread of idleList and so wins: the list counts as loading before any
 * request is sent.
 */
export const externalEPGInitialState: ExternalEPGState = {
  ...idleList,
  isFetching: true,
  canFetchMore: false,
  data: {},
  ids: [],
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
      // The programmes of another guide or day would show if this request failed.
      return { ...externalEPGInitialState, epgId, fromTs, toTs };
    }
    case ExternalEPGActionTypes.FETCH_NEXT_PAGE_REQUEST:
      return requestNextPage(state);
    case ExternalEPGActionTypes.FETCH_SUCCESS:
    case ExternalEPGActionTypes.FETCH_NEXT_PAGE_SUCCESS: {
      const { epg, pagingResponse } = action.payload;
      const append = action.type === ExternalEPGActionTypes.FETCH_NEXT_PAGE_SUCCESS;
      // The order matters: idleList resets the status fields of the old state, then the new ids,
      // data and paging values replace theirs.
      return {
        ...state,
        ...idleList,
        ...ExternalEPGTransformers.normalizeData(state, epg, append),
        canFetchMore: pagingResponse.moreDataAvailable,
        lastSeen: pagingResponse.lastSeen,
      };
    }
    case ExternalEPGActionTypes.FETCH_FAILURE:
      return failPage(state);
    default:
      return state;
  }
}

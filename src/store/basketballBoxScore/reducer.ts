import { setGame } from '@/store/basketballGames';
import { getOwn } from '@/utils/merge';
import { type BasketballBoxScoreAction, BasketballBoxScoreActionTypes as Types } from './actions';
import { BasketballBoxScoreTransformers } from './transformers';
import type { BasketballBoxScoreState } from './types';

const initialState: BasketballBoxScoreState = { data: {}, isFetching: true, error: false };

const emptyTeam = { players: [] };

export function basketballBoxScoreReducer(
  state = initialState,
  action: BasketballBoxScoreAction,
): BasketballBoxScoreState {
  switch (action.type) {
    case Types.FETCH_BY_ID_REQUEST:
      return { ...state, isFetching: true, error: false };
    case Types.FETCH_BY_ID_SUCCESS: {
      const { id, data } = action.payload;
      const game = { homeTeam: emptyTeam, awayTeam: emptyTeam, ...getOwn(state.data, id), ...data };
      return { ...setGame(state, id, game), isFetching: false, error: false };
    }
    case Types.FETCH_BY_ID_FAILURE:
      return { ...state, isFetching: false, error: true };
    case Types.UPDATE_LIVE_STAT:
      return BasketballBoxScoreTransformers.normalizeLiveResponse(state, action.payload);
    default:
      return state;
  }
}

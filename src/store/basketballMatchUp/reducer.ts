import { setGame } from '@/store/basketballGames';
import { getOwn } from '@/utils/merge';
import { type BasketballMatchUpAction, BasketballMatchUpActionTypes as Types } from './actions';
import { BasketballMatchUpTransformers } from './transformers';
import type { BasketballMatchUpState } from './types';

const initialState: BasketballMatchUpState = { data: {}, isFetching: true, error: false };

const emptyTeam = { periods: [] };

export function basketballMatchUpReducer(
  state = initialState,
  action: BasketballMatchUpAction,
): BasketballMatchUpState {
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
      return BasketballMatchUpTransformers.normalizeLiveResponse(state, action.payload);
    default:
      return state;
  }
}

/*
 * Keeps the header of one game at a time. `SHOW_GAME` chooses the game, after which fetched
 * headers with another id are dropped and live messages overwrite the scores, clock and period.
 */
import type { BasketballTeamInfo } from '@/api/basketball';
import { keepUnchanged } from '@/utils/merge';
import {
  type BasketballGameInformationAction,
  BasketballGameInformationActionTypes as Types,
} from './actions';
import type { BasketballGameInfoState } from './types';

const unknownTeam: BasketballTeamInfo = {
  logo: null,
  name: null,
  score: null,
  teamId: null,
  tricode: null,
};

const initialState: BasketballGameInfoState = {
  data: { homeTeam: unknownTeam, awayTeam: unknownTeam, clock: '', period: 1 },
};

export function basketballGameInformationReducer(
  state = initialState,
  action: BasketballGameInformationAction,
): BasketballGameInfoState {
  switch (action.type) {
    case Types.SHOW_GAME: {
      const gameId = String(action.payload.id);
      // Showing the same game again keeps its header. Another game starts from the unknown teams,
      // so the old names disappear at once.
      return gameId === state.gameId ? state : { ...initialState, gameId };
    }
    case Types.FETCH_REQUEST:
      // `initialState` has no `gameId` key, so the chosen game survives this reset.
      return { ...state, ...initialState };
    case Types.FETCH_SUCCESS: {
      const { id, data } = action.payload;
      // Ids are compared as strings. With `'42101'` shown, a response for `'42201'` is dropped;
      // with no game chosen, any response is accepted.
      if (state.gameId && state.gameId !== String(id)) return state;
      return keepUnchanged(state, { ...state, data });
    }
    case Types.UPDATE_LIVE_STAT: {
      const { homeTeamScore, awayTeamScore, gameClock, period } = action.payload;
      // A missing score becomes null and a missing clock empty, but a missing period keeps the
      // stored one.
      const data = {
        ...state.data,
        homeTeam: { ...state.data.homeTeam, score: homeTeamScore ?? null },
        awayTeam: { ...state.data.awayTeam, score: awayTeamScore ?? null },
        clock: gameClock ?? '',
        period: period ?? state.data.period,
      };
      return keepUnchanged(state, { ...state, data });
    }
    default:
      return state;
  }
}

/*
 * Holds the header of the game on screen, with its actions, reducer and selector. `showGame` fixes
 * which game the header belongs to, then a fetched header replaces the data and live messages
 * update its changing parts. The teams' names and logos come from the fetched header alone, so
 * live updates must preserve them.
 */
import type {
  BasketballGameInformation,
  BasketballLiveGameInformation,
  BasketballTeamInfo,
} from '@/api/basketball';
import type { ContentId } from '@/api/contentModel';
import { type ActionOf, createAction } from '@/store/createAction';
import type { RootState } from '@/store/slices';
import { keepUnchanged } from '@/utils/merge';

export interface BasketballGameInfoState {
  /** The game of the latest game centre. Responses about any other game are ignored. */
  gameId?: string;
  /**
   * Has a value from the start, so readers need no check for a missing header.
   */
  data: BasketballGameInformation;
}

export const BasketballGameInformationActionTypes = {
  SHOW_GAME: '[BasketballGameInformation] SHOW_GAME',
  FETCH_REQUEST: '[BasketballGameInformation] FETCH_REQUEST',
  FETCH_SUCCESS: '[BasketballGameInformation] FETCH_SUCCESS',
  UPDATE_LIVE_STAT: '[BasketballGameInformation] UPDATE_LIVE_STAT',
} as const;

const Types = BasketballGameInformationActionTypes;

export const BasketballGameInformationActions = {
  showGame: (payload: { id: ContentId }) => createAction(Types.SHOW_GAME, payload),
  fetchGameInfoRequest: () => createAction(Types.FETCH_REQUEST),
  fetchGameInfoSuccess: (payload: { id: ContentId; data: BasketballGameInformation }) =>
    createAction(Types.FETCH_SUCCESS, payload),
  updateLiveStat: (payload: BasketballLiveGameInformation) =>
    createAction(Types.UPDATE_LIVE_STAT, payload),
};
export type BasketballGameInformationAction = ActionOf<typeof BasketballGameInformationActions>;

/**
 * Null fields mean not known yet. A score of null therefore differs from a score of 0.
 */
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
    // The id is stored as a string, so that `42201` and `'42201'` count as the same game. Choosing
    // that game again returns the same state, while a different one discards the old header.
    case Types.SHOW_GAME: {
      const gameId = String(action.payload.id);
      return gameId === state.gameId ? state : { ...initialState, gameId };
    }
    case Types.FETCH_REQUEST:
      // The data is reset but `gameId` stays, because `initialState` does not have that key and so
      // cannot overwrite it.
      return { ...state, ...initialState };
    case Types.FETCH_SUCCESS: {
      const { id, data } = action.payload;
      // Guards against a slow response that arrives after the user has moved on: if `'42101'` is
      // now shown, a header for `'42201'` leaves the state untouched. Before any `SHOW_GAME` there
      // is no id to compare, and the header is accepted.
      if (state.gameId && state.gameId !== String(id)) return state;
      return keepUnchanged(state, { ...state, data });
    }
    case Types.UPDATE_LIVE_STAT: {
      const { homeTeamScore, awayTeamScore, gameClock, period } = action.payload;
      // Spreading the stored teams first keeps their names and logos. `??` lets 0 through as a
      // real value, so a score or period of 0 is stored, while a null period leaves, say, 3 in
      // place.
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

export const getBasketballGameInfo = (state: RootState) => state.basketballGameInfo.data;

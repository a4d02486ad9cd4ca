import type {
  BasketballGameParams,
  BasketballLiveMatchUp,
  BasketballLiveTeamStats,
  BasketballMatchUpData,
  BasketballMatchUpTeam,
} from '@/api/basketball';
import type { ContentId } from '@/api/contentModel';
import {
  type BasketballGamesState,
  createGamesReducer,
  fromLiveStatistics,
  updateTeams,
} from '@/store/basketballGames';
import { createAction } from '@/store/createAction';
import type { RootState } from '@/store/slices';
import { getOwn } from '@/utils/merge';

export type BasketballMatchUpState = BasketballGamesState<BasketballMatchUpData>;

export const BasketballMatchUpActionTypes = {
  FETCH_BY_ID_REQUEST: '[BasketballMatchUp] FETCH_BY_ID_REQUEST',
  FETCH_BY_ID_SUCCESS: '[BasketballMatchUp] FETCH_BY_ID_SUCCESS',
  FETCH_BY_ID_FAILURE: '[BasketballMatchUp] FETCH_BY_ID_FAILURE',
  REFRESH_BY_ID_REQUEST: '[BasketballMatchUp] REFRESH_BY_ID_REQUEST',
  UPDATE_LIVE_STAT: '[BasketballMatchUp] UPDATE_LIVE_STAT',
} as const;

export const BasketballMatchUpActions = {
  fetchById: (payload: BasketballGameParams) =>
    createAction(BasketballMatchUpActionTypes.FETCH_BY_ID_REQUEST, payload),
  fetchByIdSuccess: (payload: { id: ContentId; data: Partial<BasketballMatchUpData> }) =>
    createAction(BasketballMatchUpActionTypes.FETCH_BY_ID_SUCCESS, payload),
  fetchByIdFailure: (payload: { id: ContentId }) =>
    createAction(BasketballMatchUpActionTypes.FETCH_BY_ID_FAILURE, payload),
  /** Keeps the match-up on screen until the response arrives. */
  refreshById: (payload: BasketballGameParams) =>
    createAction(BasketballMatchUpActionTypes.REFRESH_BY_ID_REQUEST, payload),
  updateLiveStat: (payload: { id: ContentId; data: BasketballLiveMatchUp }) =>
    createAction(BasketballMatchUpActionTypes.UPDATE_LIVE_STAT, payload),
};

function updateTeam(
  team: BasketballMatchUpTeam,
  live: BasketballLiveTeamStats,
): BasketballMatchUpTeam {
  const { periods, statistics } = live;
  return {
    ...team,
    ...fromLiveStatistics(statistics),
    periods,
    threePointsAttempted: statistics.threePointersAttempted,
    threePointsMade: statistics.threePointersMade,
    threePointsPercentage: statistics.threePointersPercentage,
  };
}

const normalizeLiveResponse = (
  state: BasketballMatchUpState,
  update: { id: ContentId; data: BasketballLiveMatchUp },
) => updateTeams(state, update, updateTeam);

export const BasketballMatchUpTransformers = { normalizeLiveResponse };

const emptyTeam = { periods: [] };

export const basketballMatchUpReducer = createGamesReducer(
  BasketballMatchUpActionTypes,
  { homeTeam: emptyTeam, awayTeam: emptyTeam },
  BasketballMatchUpTransformers.normalizeLiveResponse,
);

const getState = (state: RootState) => state.basketballMatchUp;
const getBasketballMatchUpById = (state: RootState, gameId: ContentId) =>
  getOwn(getState(state).data, gameId);

export const BasketballMatchUpSelectors = {
  getState,
  getBasketballMatchUpById,

  makeGetState: () => getState,
  makeGetBasketballMatchUpById: () => getBasketballMatchUpById,
};

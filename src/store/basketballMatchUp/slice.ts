import type {
  BasketballLiveMatchUp,
  BasketballLiveTeamStats,
  BasketballMatchUpData,
  BasketballMatchUpTeam,
} from '@/api/basketball';
import type { ContentId } from '@/api/contentModel';
import {
  type BasketballGamesState,
  createGamesActions,
  createGamesActionTypes,
  createGamesReducer,
  fromLiveStatistics,
  updateTeams,
} from '@/store/basketballGames';
import type { RootState } from '@/store/slices';
import { getOwn } from '@/utils/merge';

export type BasketballMatchUpState = BasketballGamesState<BasketballMatchUpData>;

export const BasketballMatchUpActionTypes = createGamesActionTypes('[BasketballMatchUp]');
export const BasketballMatchUpActions = createGamesActions<
  BasketballMatchUpData,
  BasketballLiveMatchUp
>(BasketballMatchUpActionTypes);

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

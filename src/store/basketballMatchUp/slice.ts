/*
 * Assembles the match-up store from the shared games factories. The action types come from a
 * prefix, and the creators and the reducer are both built on them, so the strings agree. Live
 * messages reach the stored teams through the normalizer, which is built from updateTeam.
 */
import type {
  BasketballLiveMatchUp,
  BasketballLiveTeamStats,
  BasketballMatchUpData,
  BasketballMatchUpTeam,
} from '@/api/basketball';
import {
  createGamesActions,
  createGamesActionTypes,
  createGamesReducer,
  createGamesSelectors,
  createLiveUpdate,
  fromLiveStatistics,
} from '@/store/basketballGames';

export const BasketballMatchUpActionTypes = createGamesActionTypes('[BasketballMatchUp]');
export const BasketballMatchUpActions = createGamesActions<
  BasketballMatchUpData,
  BasketballLiveMatchUp
>(BasketballMatchUpActionTypes);

/**
 * Later spreads win: live values replace stored ones, and the fields written out replace equal
 * names from fromLiveStatistics. The three-point fields are set by hand because their names
 * differ, so a live threePointersMade of 7 becomes threePointsMade 7.
 */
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

export const BasketballMatchUpTransformers = {
  normalizeLiveResponse: createLiveUpdate(updateTeam),
};

/**
 * Shared by both teams of the initial data, so an update has to build a new team.
 */
const emptyTeam = { periods: [] };

export const basketballMatchUpReducer = createGamesReducer<
  BasketballMatchUpData,
  BasketballLiveMatchUp
>(
  BasketballMatchUpActionTypes,
  { homeTeam: emptyTeam, awayTeam: emptyTeam },
  BasketballMatchUpTransformers.normalizeLiveResponse,
);

const { getState, getById } = createGamesSelectors(state => state.basketballMatchUp);

export const BasketballMatchUpSelectors = {
  getState,
  getBasketballMatchUpById: getById,

  makeGetState: () => getState,
  makeGetBasketballMatchUpById: () => getById,
};

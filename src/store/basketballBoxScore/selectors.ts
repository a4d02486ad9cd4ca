/*
 * Reads the box-score slice and single games in it. The `make` variants return the same shared
 * functions at each call, so they hold no state per caller.
 */
import type { ContentId } from '@/api/contentModel';
import type { RootState } from '@/store/slices';
import { getOwn } from '@/utils/merge';

const getState = (state: RootState) => state.basketballBoxScore;
const getBasketballBoxScoreById = (state: RootState, gameId: ContentId) =>
  getOwn(getState(state).data, gameId);

export const BasketballBoxScoreSelectors = {
  getState,
  getBasketballBoxScoreById,

  makeGetState: () => getState,
  makeGetBasketballBoxScoreById: () => getBasketballBoxScoreById,
};

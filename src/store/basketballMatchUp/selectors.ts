/*
 * Reads the match-up state, and one game's entry in it by id.
 */
import type { ContentId } from '@/api/contentModel';
import type { RootState } from '@/store/slices';
import { getOwn } from '@/utils/merge';

const getState = (state: RootState) => state.basketballMatchUp;
const getBasketballMatchUpById = (state: RootState, gameId: ContentId) =>
  getOwn(getState(state).data, gameId);

export const BasketballMatchUpSelectors = {
  getState,
  getBasketballMatchUpById,

  // These return the same function to every caller, so they give no memory per component.
  makeGetState: () => getState,
  makeGetBasketballMatchUpById: () => getBasketballMatchUpById,
};

/*
 * Reads the player's guide from the root state, as a whole or as a channel list; both factories
 * return the shared selectors.
 */
import { createListSelector } from '@/store/createListSelector';
import type { RootState } from '@/store/slices';

const getState = (state: RootState) => state.epgPlayer;
const getChannelArray = createListSelector(getState);

export const EPGPlayerSelectors = {
  getState,
  getChannelArray,
  makeGetState: () => getState,
  makeGetChannelArray: () => getChannelArray,
};

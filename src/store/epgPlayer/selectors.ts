import { createChannelArraySelector } from '@/store/epg/selectors';
import type { RootState } from '@/store/slices';

const getState = (state: RootState) => state.epgPlayer;
const getChannelArray = createChannelArraySelector(getState);

export const EPGPlayerSelectors = {
  getState,
  getChannelArray,
  makeGetState: () => getState,
  makeGetChannelArray: () => getChannelArray,
};

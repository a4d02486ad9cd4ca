import { createSelector } from 'reselect';
import { fillGaps, getProgrammesWithinTimeRange } from '@/store/content/programmes';
import { createListSelector } from '@/store/createListSelector';
import type { RootState } from '@/store/slices';
import { EPGTransformers } from './transformers';

const getState = (state: RootState) => state.epg;
const getWindow = (state: RootState) => getState(state).programmeMetadata;
const getChannelArray = createListSelector(getState);
const getChannelById = (state: RootState, channelId: number) => getState(state).data[channelId];

const getChannelWithinTimeRangeById = createSelector(
  [
    getChannelById,
    getWindow,
    (_: RootState, __: number, [start]: [start: number, end: number]) => start,
    (_: RootState, __: number, [, end]: [start: number, end: number]) => end,
  ],
  (channel, { from = 0, to = 0 }, start, end) =>
    channel ? getProgrammesWithinTimeRange(channel.programmes, [start, end], from, to) : null,
);

const getChannelsWithoutGaps = createSelector(
  [getChannelArray, getWindow],
  (channels, { from = 0, to = 0 }) =>
    channels.map(channel => ({ ...channel, programmes: fillGaps(channel.programmes, from, to) })),
);

const getChannelAsExternalEPG = createSelector([getChannelById], channel =>
  channel ? EPGTransformers.transformChannelToExternalEPGList(channel) : [],
);

export const EPGSelectors = {
  getState,
  getChannelArray,
  getChannelById,
  getChannelWithinTimeRangeById,
  getChannelsWithoutGaps,
  getChannelAsExternalEPG,
  // Results are cached per argument list, so every caller can share one selector.
  makeGetState: () => getState,
  makeGetChannelArray: () => getChannelArray,
  makeGetChannelById: () => getChannelById,
  makeGetChannelWithinTimeRangeById: () => getChannelWithinTimeRangeById,
  makeGetChannelsWithoutGaps: () => getChannelsWithoutGaps,
  makeGetChannelAsExternalEPG: () => getChannelAsExternalEPG,
};

import type { EPGChannel } from '@/api/contentModel';
import type { EPGResponse } from '@/api/epg';
import { getProgrammeId } from '@/store/content/programmes';
import { union, uniqueBy } from '@/store/lists';
import { EPGTransformers } from './transformers';
import type { EPGChannelsState } from './types';

export const noChannels: EPGChannelsState = {
  isFetching: false,
  error: false,
  ids: [],
  data: {},
  channelMetadata: { canFetchMore: false },
  programmeMetadata: {},
};

/** The state that holds this response and nothing else. */
export function toPage(response: EPGResponse): EPGChannelsState {
  const { ids, data, canFetchMore, lastSeen, ...window } = EPGTransformers.normalizeData(response);
  return {
    ...noChannels,
    ids,
    data,
    channelMetadata: { canFetchMore, lastSeen },
    programmeMetadata: window,
  };
}

/** Fresh channel fields win, but stored programmes win over their fresh copies. */
const mergeChannel = (stored: EPGChannel | undefined, fresh: EPGChannel): EPGChannel => ({
  ...stored,
  ...fresh,
  programmes: uniqueBy([...(stored?.programmes ?? []), ...fresh.programmes], getProgrammeId).sort(
    (one, other) => one.startDate - other.startDate,
  ),
});

const widen = (pick: typeof Math.min, stored?: number, fresh?: number) =>
  stored && fresh ? pick(stored, fresh) : (stored ?? fresh);

/** Adds a page's channels and programmes, and widens the time window. */
export function mergePage(state: EPGChannelsState, page: EPGChannelsState) {
  const data = { ...state.data };
  for (const channel of Object.values(page.data)) {
    data[channel.channelId] = mergeChannel(data[channel.channelId], channel);
  }
  const { from, to, length } = page.programmeMetadata;
  return {
    ids: union(state.ids, page.ids),
    data,
    programmeMetadata: {
      from: widen(Math.min, state.programmeMetadata.from, from),
      to: widen(Math.max, state.programmeMetadata.to, to),
      length,
    },
  };
}

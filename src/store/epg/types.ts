import type { EPGChannel, PagingInfo } from '@/api/contentModel';

/** What the guide screen's slice and the player's guide slice have in common. */
export interface EPGChannelsState {
  isFetching: boolean;
  error: boolean;
  ids: number[];
  data: Record<number, EPGChannel>;
  channelMetadata: { canFetchMore: boolean; lastSeen?: PagingInfo['lastSeen'] };
  /** The loaded time window, in milliseconds. */
  programmeMetadata: { from?: number; to?: number; length?: number };
}

export interface EPGState extends EPGChannelsState {
  isFetchingNextProgrammes: boolean;
  isFetchingNextChannels: boolean;
  /** True from being cleared for a reload until the next response. */
  emptied: boolean;
}

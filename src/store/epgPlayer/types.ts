import type { EPGChannel, PagingInfo } from '@/api/contentModel';

export interface EPGPlayerState {
  isFetching: boolean;
  error: boolean;
  ids: number[];
  data: Record<number, EPGChannel>;
  channelMetadata: { canFetchMore: boolean; lastSeen?: PagingInfo['lastSeen'] };
  /** The loaded time window, in milliseconds. */
  programmeMetadata: { from?: number; to?: number; length?: number };
}

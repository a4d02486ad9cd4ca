import type { EPGPlayerState } from '@/store/epgPlayer/types';

export interface EPGState extends EPGPlayerState {
  isFetchingNextProgrammes: boolean;
  isFetchingNextChannels: boolean;
  /** True from being cleared for a reload until the next response. */
  emptied: boolean;
}

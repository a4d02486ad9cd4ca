import type { EPGPlayerState } from '@/store/epgPlayer/types';

export interface EPGState extends EPGPlayerState {
  isFetchingNextProgrammes: boolean;
  isFetchingNextChannels: boolean;
  /** Emptied for a reload, and nothing has arrived since. */
  emptied: boolean;
}

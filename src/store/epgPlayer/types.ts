export type { EPGChannelsState as EPGPlayerState } from '@/store/epg/types';

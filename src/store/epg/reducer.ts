import { epgPlayerInitialState } from '@/store/epgPlayer/reducer';
import type { EPGState } from './types';

const initialState: EPGState = {
  ...epgPlayerInitialState,
  isFetchingNextProgrammes: false,
  isFetchingNextChannels: false,
  emptied: false,
};

export const epgReducer = (state = initialState) => state;

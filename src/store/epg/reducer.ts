import { epgPlayerInitialState } from '../epgPlayer/reducer';
import type { EPGState } from './types';

export const epgInitialState: EPGState = {
  ...epgPlayerInitialState,
  isFetchingNextProgrammes: false,
  isFetchingNextChannels: false,
  emptied: false,
};

export const epgReducer = (state = epgInitialState) => state;

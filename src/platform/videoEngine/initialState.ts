/*
 * Holds the state and progress that a source starts from: loading, meant to play, with no tracks
 * and an empty seekable range until the driver reports more.
 */
import type { EngineProgress, EngineState } from './types';

export const INITIAL_ENGINE_STATE: EngineState = {
  status: 'loading',
  isPaused: false,
  isBuffering: false,
  isAutoplayBlocked: false,
  isLive: false,
  audioTracks: [],
  audioTrackId: null,
  textTracks: [],
  textTrackId: null,
  cueText: '',
  ad: null,
  canUsePictureInPicture: false,
  isPictureInPicture: false,
  canPickAirPlay: false,
  isAirPlaying: false,
};

export const INITIAL_ENGINE_PROGRESS: EngineProgress = {
  position: 0,
  duration: 0,
  bufferedPosition: 0,
  seekable: { start: 0, end: 0 },
  date: null,
};

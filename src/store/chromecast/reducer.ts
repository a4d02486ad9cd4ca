import { ChromecastCastStates, type ChromecastState } from './types';

const initialState: ChromecastState = {
  available: false,
  isWaitingForCast: false,
  casting: false,
  playing: false,
  error: '',
  videoEnded: false,
  videoBuffering: false,
  mediaState: null,
  castState: ChromecastCastStates.NO_DEVICES_AVAILABLE,
  videoId: null,
  videoSessionId: null,
  videoType: null,
  selectedTracks: {},
  trackMenuData: {
    selectedTracks: [],
    audioTracks: [],
    textTracks: [],
    tracksById: {},
    textTrackDisabled: true,
  },
};

export const chromecastReducer = (state = initialState) => state;

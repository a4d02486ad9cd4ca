/*
 * Reads the cast slice and assembles the credentials and backend address that go to a receiver.
 * The selectors for cast data start from `getChromecastState`, so the place of the slice in the
 * store is written once. The session selector draws instead on the active user session, the
 * environment and the build configuration.
 */
import { apiConfig, isApiEnvironment } from '@/config/api';
import { buildConfig } from '@/config/build';
import { createURL, defaultApiVersion } from '@/services/http';
import { getActiveSession } from '@/store/session/slice';
import type { RootState } from '@/store/slices';
import { ChromecastCastStates } from './types';

export const getChromecastState = (state: RootState) => state.data.chromecast;
export const isCastConnected = (state: RootState) =>
  getChromecastState(state).castState === ChromecastCastStates.CONNECTED;
export const getChromecastVideoSessionId = (state: RootState) =>
  getChromecastState(state).videoSessionId;
export const getChromecastMediaState = (state: RootState) => getChromecastState(state).mediaState;
export const getSelectedTracks = (state: RootState) => getChromecastState(state).selectedTracks;

/** The language of the audio track that the user selected on the cast controller. */
export function getSelectedAudioTrack(state: RootState) {
  const { selectedTracks, trackMenuData } = getChromecastState(state);
  const id = selectedTracks.selectedAudioTrack;
  // Track id 0 is valid, hence the check for undefined. An id that the receiver's track list does
  // not contain also gives undefined.
  return id === undefined ? undefined : trackMenuData.tracksById[id]?.language;
}

/** What a receiver needs to call the backend as the user. */
export function getChromecastSession(state: RootState) {
  const { authorisationToken, refreshToken } = getActiveSession(state).tokens;
  const { env } = state.data.environment;
  // An empty token becomes undefined, and an unknown environment falls back to production.
  return {
    authorisationToken: authorisationToken || undefined,
    baseUrl: createURL(
      apiConfig,
      isApiEnvironment(env) ? env : 'production',
      defaultApiVersion,
      '',
    ),
    refreshToken: refreshToken || undefined,
    realm: buildConfig.VELK_REALM,
  };
}

/**
 * Needs a signed-in user and a device in reach, but no connection: NOT_CONNECTED is enough.
 */
export const isDeviceBannerVisible = (state: RootState) =>
  Boolean(getActiveSession(state).tokens.authorisationToken) &&
  getChromecastState(state).castState !== ChromecastCastStates.NO_DEVICES_AVAILABLE;

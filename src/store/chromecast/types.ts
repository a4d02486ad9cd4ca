import type { ContentId, EContentType } from '@/api/contentModel';
import type { ValueOf } from '@/utils/valueOf';

/** Each code is also the label key of its alert. */
export const ChromecastErrors = {
  CONTENT_NOT_AVAILABLE: 'chromeCastContentNotAvailable',
  CONNECTION_ERROR: 'connectionError',
} as const;
export type ChromecastErrors = ValueOf<typeof ChromecastErrors>;

export const ChromecastTrackTypes = { AUDIO: 'AUDIO', TEXT: 'TEXT' } as const;

export const ChromecastMediaStates = {
  PLAYING: 'PLAYING',
  PAUSED: 'PAUSED',
  BUFFERING: 'BUFFERING',
  ENDED: 'ENDED',
  PENDING: 'PENDING',
} as const;
export type ChromecastMediaStates = ValueOf<typeof ChromecastMediaStates>;

export const ChromecastCastStates = {
  NO_DEVICES_AVAILABLE: 'NO_DEVICES_AVAILABLE',
  NOT_CONNECTED: 'NOT_CONNECTED',
  DISCONNECTING: 'DISCONNECTING',
  CONNECTING: 'CONNECTING',
  CONNECTED: 'CONNECTED',
  PENDING: 'PENDING',
} as const;
export type ChromecastCastStates = ValueOf<typeof ChromecastCastStates>;

export type CastTrackId = number | string;

export interface CastTrack {
  id: CastTrackId;
  type: string;
  name: string;
  language: string;
}

/** The item that is loaded on the receiver. */
export interface CastQueuedItem {
  id: ContentId;
  type: EContentType;
}

/** The receiver's tracks, grouped for the track menus. */
export interface CastTrackMenuData {
  /** Most recently reported first. */
  selectedTracks: CastTrackId[];
  audioTracks: CastTrack[];
  textTracks: CastTrack[];
  tracksById: Record<CastTrackId, CastTrack>;
  textTrackDisabled: boolean;
}

export interface ChromecastState {
  available: boolean;
  isWaitingForCast: boolean;
  casting: boolean;
  playing: boolean;
  error: ChromecastErrors | '';
  videoEnded: boolean;
  videoBuffering: boolean;
  mediaState: ChromecastMediaStates | null;
  castState: ChromecastCastStates;
  videoId: ContentId | null;
  videoSessionId: string | null;
  videoType: EContentType | null;
  programmeId?: ContentId;
  /** The tracks that the user selected on the cast controller. */
  selectedTracks: { selectedAudioTrack?: CastTrackId; selectedTextTrack?: CastTrackId };
  trackMenuData: CastTrackMenuData;
}

import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

export type CastState = 'NO_DEVICES_AVAILABLE' | 'NOT_CONNECTED' | 'CONNECTING' | 'CONNECTED';
export type MediaState =
  `VIDEO_${'STARTING' | 'STARTED' | 'ENDED' | 'FAILED' | 'PLAYING' | 'PAUSED' | 'IDLE' | 'BUFFERING'}`;

export interface ReceiverTrack {
  id: number;
  /** "AUDIO", "TEXT" or "VIDEO". */
  type: string;
  name: string;
  language: string;
}

export interface CastMediaInfo {
  customData: { eventInfoSerialized: string };
  /** Seconds, like `startPosition`. */
  duration?: number;
  title?: string;
  contentId: number | string;
  imageUrl?: string;
  startPosition?: number;
  tracks?: { id: number; language?: string; name?: string; url: string }[];
  /** Where a live stream starts. */
  loadOptionsCustomData?: { currentDate: number };
}

/** The position on the receiver and its seekable range, in seconds. */
export interface CastProgress {
  position: number;
  start: number;
  end: number;
}

export interface CastEvents {
  VLK_DEVICES_STATE: CastState | MediaState;
  /** The first entry is the loaded item as JSON. Any sender may have written it. */
  VLK_SESSION_MANAGER_QUEUED_ITEMS: string[];
  VLK_SESSION_MANAGER_ACTIVE_TRACKS: number[];
  VLK_SESSION_MANAGER_UPDATED_TRACKS: ReceiverTrack[];
}

/** The cast sender. Without an SDK it finds no devices, and every command rejects. */
export interface CastPort {
  emitter: {
    addListener<Name extends keyof CastEvents>(
      name: Name,
      listener: (payload: CastEvents[Name]) => void,
    ): void;
    removeAllListeners(name: keyof CastEvents): void;
  };
  getCastState(): Promise<CastState>;
  getMediaState(): Promise<MediaState>;
  getTracks(): Promise<ReceiverTrack[]>;
  getActiveTracks(): Promise<ReceiverTrack[]>;
  /** Undefined while nothing is loaded. */
  getProgress(): Promise<CastProgress | undefined>;
  /** Emits the item that is loaded on the receiver, if there is one. */
  requestQueuedItems(): Promise<void>;
  /** The item that is loaded on the receiver or on its way there, as JSON. */
  getQueuedItem(): Promise<string | undefined>;
  /** Never rejects: the outcome arrives as media states. */
  start(url: string, type: 'VOD' | 'LIVE', contentType: string, info: CastMediaInfo): Promise<void>;
  setActiveTracks(ids: (number | string)[]): Promise<void>;
  /** `relative` is true by default. */
  seek(milliseconds: number, relative?: boolean): Promise<void>;
  play(): Promise<void>;
  pause(): Promise<void>;
  stop(): Promise<void>;
  /** Ends the session and stops the receiver. */
  disconnect(): Promise<void>;
}

/** The SDK's button, which opens its device picker. */
export interface CastButtonProps {
  tintColor: string;
  accessibilityLabel?: string;
  style?: ViewStyle;
  /** The icon, for an SDK that has none of its own. */
  children?: ReactNode;
}

// The part of the cast SDK that the sender uses. The device page's TV implements it too.

export type SdkCastState = 'noDevicesAvailable' | 'notConnected' | 'connecting' | 'connected';

export interface SdkTrack {
  id: number;
  type: 'audio' | 'text' | 'video';
  subtype?: 'captions' | 'chapters' | 'descriptions' | 'metadata' | 'subtitles';
  contentId?: string;
  contentType?: string;
  language?: string;
  name?: string;
}

export interface SdkLoadRequest {
  autoplay: boolean;
  startTime?: number;
  customData?: object;
  mediaInfo: {
    contentId: string;
    contentUrl: string;
    contentType: string;
    streamType: 'buffered' | 'live';
    streamDuration?: number;
    metadata: { type: 'generic'; title?: string; images: { url: string }[] };
    mediaTracks?: SdkTrack[];
    customData: object;
  };
}

export interface SdkMediaStatus {
  playerState: 'buffering' | 'idle' | 'loading' | 'paused' | 'playing' | null;
  idleReason?: 'cancelled' | 'error' | 'finished' | 'interrupted' | null;
  activeTrackIds?: number[];
  liveSeekableRange?: { startTime: number; endTime: number } | null;
  mediaInfo?: { customData?: object; mediaTracks?: SdkTrack[]; streamDuration?: number } | null;
}

/** Times are in seconds. The media calls reject while there is no session. */
export interface CastSdk {
  getCastState(): Promise<SdkCastState | null>;
  onCastStateChanged(listener: (state: SdkCastState) => void): void;
  endSession(): Promise<void>;
  /** The last status that the receiver has sent. */
  getMediaStatus(): Promise<SdkMediaStatus | null>;
  /** Resolves when the receiver has sent its current status; rejects if a newer request replaces it. */
  requestStatus(): Promise<void>;
  onMediaStatusUpdated(listener: (status: SdkMediaStatus | null) => void): void;
  getStreamPosition(): Promise<number | null>;
  /** Settles when the receiver has accepted or refused the media. */
  loadMedia(request: SdkLoadRequest): Promise<void>;
  setActiveTrackIds(ids: number[]): Promise<void>;
  seek(options: { position: number; relative: boolean }): Promise<void>;
  play(): Promise<void>;
  pause(): Promise<void>;
  stop(): Promise<void>;
}

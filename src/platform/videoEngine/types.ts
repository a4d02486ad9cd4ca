import type { Ref } from 'react';

/** Positions are seconds on the stream's own timeline, which starts at 0 only on demand. */
interface TimeRange {
  start: number;
  end: number;
}

export interface SideLoadedSubtitle {
  language: string;
  uri: string;
  /** 'vtt' or 'srt'; other formats are not listed as tracks. */
  format: string;
}

/** A stream with server-side ad insertion: `assetKey` when live, the two ids on demand. */
export interface ServerSideAds {
  assetKey?: string;
  contentSourceId?: string;
  videoId?: string;
  authToken?: string;
  adTagParameters?: AdTagParameters;
  language?: string;
  /** The end of the current programme in epoch seconds, when the parameters go out of date. */
  endDate?: number;
}

export type AdTagParameters = Record<string, unknown>;

export interface QualityAnalyticsData {
  envKey: string;
  subPropertyId?: string;
  playerName?: string;
  /** Seconds. */
  videoDuration?: number;
  videoId?: string;
  videoStreamType?: string;
  videoTitle?: string;
  videoIsLive?: boolean;
  viewerUserId?: string;
}

/** The engine loads again only when `id` or `uri` changes, and reads the other fields then. */
export interface EngineSource {
  id: string;
  uri: string;
  /** The devices' library cannot tell a live stream from a recording; a browser can. */
  isLive?: boolean;
  /** Ignored by a live stream, which starts at its live edge or at `startDate`. */
  startPosition?: number;
  /** Epoch milliseconds; clamped to the live window. */
  startDate?: number;
  /** The language or the name of the audio track to start on. */
  audioLanguage?: string;
  /** The language or the name of the text track to start on; subtitles are off without one. */
  textLanguage?: string;
  startsPaused?: boolean;
  subtitles?: readonly SideLoadedSubtitle[];
  /** A VAST document. An ad that fails or hangs is dropped and the content plays. */
  adTagUrl?: string;
  ima?: ServerSideAds;
  muxData?: QualityAnalyticsData;
  /** For the system's media controls and AirPlay receivers. */
  title?: string;
  imageUri?: string;
  /** Keeps playing while the app is in the background. */
  isAudioOnly?: boolean;
}

export interface MediaTrack {
  id: string;
  /** As the stream or the source names it ('en', 'eng'); empty when unknown. */
  language: string;
  label?: string;
}

export interface Ad {
  id: string;
  title?: string;
  /** Seconds; 0 when unknown. */
  duration: number;
  /** The ad's place in its break, from 1. */
  position: number;
  count: number;
  /** The ad library renders its own countdown and skip button, which must stay touchable. */
  hasOwnControls: boolean;
}

type EngineStatus = 'loading' | 'ready' | 'ended' | 'failed';

/** What changes rarely. Unchanged fields keep their identity. */
export interface EngineState {
  status: EngineStatus;
  /** Also true when the system paused: an unplugged headset, the picture-in-picture window. */
  isPaused: boolean;
  /** Waiting for data after `loading`: a seek, a stall, or a short loss of network. */
  isBuffering: boolean;
  /** The browser refused to start; `isPaused` is true until `play()` is called from a press. */
  isAutoplayBlocked: boolean;
  isLive: boolean;
  audioTracks: readonly MediaTrack[];
  audioTrackId: string | null;
  /** In-stream and side-loaded tracks together. */
  textTracks: readonly MediaTrack[];
  textTrackId: string | null;
  /**
   * The plain text of the current subtitle, with line breaks; empty between cues. A device renders
   * in-stream tracks itself, because its library does not report when a cue ends.
   */
  cueText: string;
  /** While an ad plays, seeks are ignored and the content's progress is paused. */
  ad: Ad | null;
  canUsePictureInPicture: boolean;
  isPictureInPicture: boolean;
  /** Whether `showAirPlayPicker` works. */
  canPickAirPlay: boolean;
  isAirPlaying: boolean;
}

/** Reported about four times a second while playing, and after each seek. */
export interface EngineProgress {
  position: number;
  /** 0 for a live stream. */
  duration: number;
  /** The end of the buffered range around `position`. */
  bufferedPosition: number;
  /** When live, the DVR window; its end is the live edge. */
  seekable: TimeRange;
  /** The wall-clock time of `position` in epoch milliseconds, if the stream has date-time marks. */
  date: number | null;
}

export interface AdProgress {
  /** Seconds left; reported only for an ad without controls of its own. */
  remaining: number;
  /** Seconds until `skipAd` works: 0 once it does, null for an ad that cannot be skipped. */
  skippableIn: number | null;
}

export interface EngineError {
  /** `network`: no connection for too long. `source`: missing or refused. `media`: undecodable. */
  kind: 'network' | 'source' | 'media';
  /** The library's own code and message, for logs. */
  code: string;
  message: string;
}

export type EngineEvent =
  /** The content's duration and tracks are known. Once per source and per retry. */
  | { type: 'loaded' }
  /** The content has begun to play, after any pre-roll. Once per source. */
  | { type: 'started' }
  /** Playback ran out of data; a seek does not count. */
  | { type: 'stalled' }
  | { type: 'ended' }
  /** Playback has stopped for good; what the engine recovers from is not reported. */
  | { type: 'error'; error: EngineError }
  /** The position left the live window; the engine has moved it back in. */
  | { type: 'behindLiveWindow' }
  | { type: 'adStarted' | 'adPaused' | 'adResumed' | 'adEnded'; ad: Ad }
  /** A live server-side stream wants fresh parameters through `replaceAdTagParameters`. */
  | { type: 'adParametersRequired' };

export interface VideoEngineHandle {
  /** After the end it plays from the start. */
  play(): void;
  pause(): void;
  /** Clamped to the seekable range. A seek during `loading` is applied once loaded. */
  seekTo(position: number): void;
  seekToLiveEdge(): void;
  /** Epoch milliseconds. Needs a stream with date-time marks. */
  seekToDate(date: number): void;
  selectAudioTrack(id: string): void;
  /** null turns subtitles off. */
  selectTextTrack(id: string | null): void;
  /** Loads the source again at the last position, without its pre-roll. */
  retry(): void;
  skipAd(): void;
  /** Takes effect when the stream next loads: neither library can update a running stream. */
  replaceAdTagParameters(parameters: AdTagParameters): void;
  enterPictureInPicture(): void;
  exitPictureInPicture(): void;
  showAirPlayPicker(): void;
}

/** Fills its parent, starts playing by itself unless told otherwise, and renders neither controls nor subtitles. */
export interface VideoEngineProps {
  ref?: Ref<VideoEngineHandle>;
  source: EngineSource;
  rate?: number;
  isMuted?: boolean;
  resizeMode?: 'contain' | 'cover';
  /** Also lets a device enter picture-in-picture when the user leaves the app. */
  allowsPictureInPicture?: boolean;
  allowsAirPlay?: boolean;
  /** A new source starts over from `INITIAL_ENGINE_STATE`. */
  onStateChange?: (state: EngineState) => void;
  onProgress?: (progress: EngineProgress) => void;
  onAdProgress?: (progress: AdProgress) => void;
  /** Called after the state change that belongs to the event. */
  onEvent?: (event: EngineEvent) => void;
}

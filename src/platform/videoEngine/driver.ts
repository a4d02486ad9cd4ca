import type { AdTagParameters } from './types';

export interface LoadRequest {
  /** Absent for a live stream. */
  startPosition?: number;
  /** The session seeks to this date after the load, so a driver may as well start there. */
  startDate?: number;
  /** Absent once the pre-roll has had its turn. */
  adTagUrl?: string;
  adTagParameters?: AdTagParameters;
}

/** What a library does for a `Session`, to which it reports back. */
export interface Driver {
  /** Replaces whatever was loaded. */
  load(request: LoadRequest): void;
  /** Ends all requests and timers. */
  unload(): void;
  setPaused(isPaused: boolean): void;
  seek(position: number): void;
  selectAudioTrack(id: string): void;
  selectInStreamTextTrack(id: string | null): void;
  setPictureInPicture(isActive: boolean): void;
  /** Absent where the ad library has its own skip button. */
  skipAd?(): void;
  /** Absent where the library has no picker. */
  showAirPlayPicker?(): void;
}

import type { EdgeInsets } from 'react-native-safe-area-context';
import type { ContentId, ContentItem } from '@/api/contentModel';
import type { Ad } from '@/platform/videoEngine/types';
import type {
  ImaConfig,
  PlayerButtons,
  PlayerSource,
  PlayerTranslations,
  VideoPlayerError,
  VideoPlayerSeekToCommand,
} from '@/services/player';
import type { ChapterMark } from '@/store/video/types';

interface VideoProgress {
  /** Seconds. */
  currentTime: number;
  /** Seconds; infinite for a live stream, so that no share of it ever counts as watched. */
  duration: number;
  /** The wall-clock time of the position in seconds since the epoch, for a live stream. */
  currentDate?: number;
}

interface VideoErrorEvent {
  error: { errorException: VideoPlayerError | string; description?: string; errorString?: string };
}

export type PlaylistItem = Pick<
  ContentItem,
  'id' | 'type' | 'title' | 'thumbnailUrl' | 'duration' | 'watchProgress'
>;

export interface Playlist {
  items: readonly PlaylistItem[];
  /** The index of the playing item, or -1 when it is not in the list. */
  headIndex: number;
}

export interface PlayNextRequest {
  id: ContentId;
  type: ContentItem['type'];
  resumePosition?: number;
  indexPosition: 'next' | 'previous';
}

export type AdInfo = Omit<Ad, 'hasOwnControls'>;

/** The view's events, with the arguments of their handlers. */
export interface PlayerEvents {
  onAdEnded: [AdInfo];
  onAdPause: [AdInfo];
  onAdResume: [AdInfo];
  onAdStarted: [AdInfo];
  onAnnotationsSwitchToggled: [{ isOn: boolean }];
  onAudioTrackChanged: [{ language: string }];
  onBackButton: [];
  onBehindLiveWindowError: [];
  onFavouriteButton: [];
  /** `isFullScreen` is the state before the press. */
  onFullScreenButton: [{ isFullScreen: boolean }];
  onInfoButton: [];
  /** What the badge of a live stream says has changed, or is known for the first time. */
  onLiveEdgeChanged: [{ isAtLiveEdge: boolean }];
  /** Where a seek of any kind has landed. `onVideoProgress` follows only after more playback. */
  onPositionJump: [VideoProgress];
  onRequestPlaylistNextPage: [];
  onRequestPlayNextSource: [PlayNextRequest];
  /** The user retries a stream whose URL may have expired. */
  onRequestReload: [];
  onRequireAdParameters: [];
  onSeekToLive: [];
  onStatsButton: [];
  onSubtitleTrackChanged: [{ language: string | null }];
  onVideoAboutToEnd: [];
  onVideoEnded: [];
  onVideoError: [VideoErrorEvent];
  /** The view was unmounted after this video, or the ad before it, had started: how it goes on. */
  onVideoInterrupted: [Pick<PlayerSource, 'id' | 'resumePosition' | 'choices'>];
  onVideoLoad: [];
  /** Sent on pause and on resume. */
  onVideoPaused: [{ isPaused: boolean }];
  onVideoProgress: [VideoProgress];
  /** Not sent for the start position or a jump to the live edge. */
  onVideoSeek: [];
  onVideoStalled: [];
  onVideoStart: [];
  /** The view of an on-demand video was unmounted at this position. Both times are in seconds. */
  onVideoWatched: [{ id: string; type: string; position: number; duration: number }];
}

export type PlayerEventHandlers = {
  [Name in keyof PlayerEvents]?: (...args: PlayerEvents[Name]) => void;
};

export type EmitEvent = <Name extends keyof PlayerEvents>(
  name: Name,
  ...args: PlayerEvents[Name]
) => void;

interface PlayerTheme {
  colors: { accentColor: string };
  fonts: { primaryFontName: string; secondaryFontName: string; tertiaryFontName: string };
}

interface LumoConfig {
  matchDay: unknown;
  isStaging: unknown;
}

export interface PlayerViewInputs {
  /** Loaded again only when its `id` or `uri` changes. */
  source?: PlayerSource;
  allowAirplay: boolean;
  annotations?: readonly ChapterMark[];
  buttons: PlayerButtons;
  /** The back button then leads to the mini player, and says so. */
  canMinimise: boolean;
  /** Has no effect: no library offers SharePlay. */
  canShareplay: boolean;
  /** Has no effect: no library offers the interactive overlay. */
  lumoConfig?: LumoConfig | null;
  isFavourite: boolean;
  isFullScreen: boolean;
  /** Hides the controls while the app's side panel covers the view. */
  isAppOverlayShown: boolean;
  /** Hides the controls while a transparent layer of the app takes all touches. */
  areControlsCovered?: boolean;
  /** The mini player and the picture-in-picture window, which are too small for controls. */
  isMiniature: boolean;
  isPipEnabled: boolean;
  /** The expected size, so that the poster is there before the view has measured itself. */
  width: number;
  height: number;
  locale: string;
  /** `description` is that of a channel's current programme, if there is one. */
  partialVideoInformation: { title?: string; imageUri?: string; description?: string };
  /** Plays after this video, in place of the playlist's next item. */
  playNextSource?: PlaylistItem;
  playlist?: Playlist;
  /** The edges that controls and subtitles stay clear of. */
  safeArea: EdgeInsets;
  theme: PlayerTheme;
  translations: PlayerTranslations;
}

/** The operations of a mounted player. */
export interface PlayerCommands {
  /** Also true while the video loads or buffers; false once it has ended. */
  isPlaying(): boolean;
  play(): void;
  pause(): void;
  /**
   * "now", or no target, is the live edge, any other string a timestamp, and a number a position in
   * seconds.
   */
  seekTo(target?: string | number): void;
  [VideoPlayerSeekToCommand.SEEK_TO_NOW](): void;
  /** A date and time in ISO 8601; UTC unless it names a zone. */
  [VideoPlayerSeekToCommand.SEEK_TO_TIMESTAMP](timestamp: string): void;
  [VideoPlayerSeekToCommand.SEEK_TO_POSITION](position: number): void;
  replaceAdTagParameters(config: Pick<ImaConfig, 'adTagParameters'>): void;
}

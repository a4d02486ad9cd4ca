import type {
  QualityAnalyticsData,
  ServerSideAds,
  SideLoadedSubtitle,
} from '@/platform/videoEngine/types';
import type { VideoTranslationLabel } from './constants';

export type PlayerTranslations = Partial<Record<VideoTranslationLabel, string>>;

export interface PlayerAnalyticsConfig {
  muxData: QualityAnalyticsData;
  /** `authUrl` is the API's base URL, without a version. */
  beacon: { url: string; authUrl: string };
}

export interface WatermarkMetadata {
  logoUrl: string;
  logoPosition: 'TOP_RIGHT' | 'TOP_LEFT' | 'BOTTOM_RIGHT' | 'BOTTOM_LEFT';
  /** The side of the player that `logoPlayerSizeRatio` is a fraction of. */
  logoStaticDimension: 'width' | 'height';
  logoPlayerSizeRatio: number;
}

export interface ImaConfig extends ServerSideAds {
  adTagParameters: Record<string, string>;
  /** The start of the current programme, in seconds since the epoch. */
  startDate?: number;
}

/** The part of a channel's stream that one programme covers, in milliseconds since the epoch. */
export interface LimitedSeekableRange {
  start: number;
  end: number;
  seekToStart: boolean;
}

/** How the user watches a video, apart from the position. */
export interface ViewingChoices {
  isPaused: boolean;
  /** The language of the subtitles, or their name if it is unknown; undefined while they are off. */
  subtitles?: string;
  rate: number;
  isZoomed: boolean;
  showsAnnotations: boolean;
  /** The video has ended, and the next one of its playlist was about to follow. */
  isNextDue: boolean;
}

export interface PlayerSource {
  uri: string;
  id: string;
  type: string;
  /** Whether the video is on air now, and not just of a live type. */
  live?: boolean;
  /** In upper case. */
  title: string;
  titleInfo: { title: string; description: string; external: boolean };
  imageUri?: string;
  partialVideoInformation: { imageUri?: string; title?: string };
  isAudioOnly?: boolean;
  selectedAudioTrack?: string;
  subtitles: SideLoadedSubtitle[];
  /** Seconds; for a live source, milliseconds since the epoch. */
  resumePosition?: number;
  /** Present when a message has taken the player's place for a while. */
  choices?: Partial<ViewingChoices>;
  /** Seconds. */
  progressUpdateInterval: number;
  /** Not a start delay: nothing waits for it. */
  delay?: number;
  adTagUrl?: string;
  ima?: ImaConfig;
  /** Empty without a watermark. */
  metadata?: WatermarkMetadata | Record<string, never>;
  shouldPlayOffline?: true;
  config: PlayerAnalyticsConfig;
  tempShowStatIconInsteadOfCalendar?: boolean;
  limitedSeekableRange?: LimitedSeekableRange;
}

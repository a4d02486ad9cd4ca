import type { AdKind } from '../media/urls';

/** The items of the "player" section of vlk.sandbox, each of which shows one playback case. */
export const PlaybackCases = {
  /** Chapters, subtitles and two audio tracks. */
  EVERYTHING: 9001,
  SPANISH_AUDIO: 9002,
  WATERMARK: 9003,
  AUDIO_ONLY: 9004,

  AD: 9011,
  AD_POD: 9012,
  AD_FAILING: 9013,
  AD_HANGING: 9014,

  FIRST_SOURCES_FAIL: 9021,
  ALL_SOURCES_FAIL: 9022,
  NO_STREAM: 9023,
  DASH_ONLY: 9024,
  /** Listed as granted, but refused when it is opened. */
  NO_ACCESS: 9025,

  ERROR_401: 9401,
  ERROR_403: 9403,
  ERROR_404: 9404,
  ERROR_409: 9409,

  // Events
  LIVE_WITH_AD: 9501,
  UPCOMING: 9502,
  STARTING_SOON: 9503,
  /** No longer exists as an event, but has linked videos. */
  LINKED: 9504,
  EXTERNAL_GUIDE: 9505,
} as const;

/** The player error code that the beacon endpoint provokes, by video id. */
export const BEACON_ERRORS: Record<string, 401 | 403 | 404 | 409 | undefined> = {
  [PlaybackCases.ERROR_401]: 401,
  [PlaybackCases.ERROR_403]: 403,
  [PlaybackCases.ERROR_404]: 404,
  [PlaybackCases.ERROR_409]: 409,
};

/** What the ad server returns, by video id. Other videos get no ad. */
export const ADS: Record<string, AdKind | undefined> = {
  [PlaybackCases.AD]: 'single',
  [PlaybackCases.AD_POD]: 'pod',
  [PlaybackCases.AD_FAILING]: 'failing',
  [PlaybackCases.AD_HANGING]: 'hanging',
  [PlaybackCases.LIVE_WITH_AD]: 'single',
};

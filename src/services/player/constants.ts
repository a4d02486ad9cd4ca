import { settings } from '@/config/settings';
import type { ValueOf } from '@/utils/valueOf';

/** The codes in the `errorException` of the player's error event. */
export const VideoPlayerError = {
  VIDEO_FORBIDDEN_ACCESS: 401,
  VIDEO_FORBIDDEN_TERRITORY: 403,
  /** Signs the user out, so a missing manifest or segment is a `VIDEO_ERROR` instead. */
  REFRESH_TOKEN_EXPIRED: 404,
  /** Too many concurrent streams. */
  CONFLICT: 409,
  VIDEO_ERROR: 500,
} as const;
export type VideoPlayerError = ValueOf<typeof VideoPlayerError>;

export const VideoTranslationLabel = {
  PLAYER_ERROR_CONFLICT: 'player_error_conflict',
  PLAYER_ERROR_FORBIDDEN_ACCESS: 'player_error_forbidden_access',
  PLAYER_ERROR_FORBIDDEN_TERRITORY: 'player_error_forbidden_territory',
  PLAYER_ERROR_GENERAL: 'player_error_general',
  PLAYER_ERROR_MESSAGE: 'player_error_message',
  PLAYER_ERROR_RETRY: 'player_error_retry',
  PLAYER_GO_LIVE_BADGE_TEXT: 'player_go_live_badge_text',
  PLAYER_LANGUAGE_ISO_CODE: 'player_language_iso_code',
  PLAYER_LANG_UNKNOWN: 'player_lang_unknown',
  PLAYER_LIVE_BADGE_TEXT: 'player_live_badge_text',
  PLAYER_PLAYLIST_TITLE: 'player_playlist_title',
  PLAYER_RESUME_RESTART: 'player_resume_restart',
  PLAYER_RESUME_RESUME: 'player_resume_resume',
  PLAYER_SETTINGS_ANNOTATIONS_TITLE: 'player_settings_annotations_title',
  PLAYER_SETTINGS_COMMENTARY_TITLE: 'player_settings_commentary_title',
  PLAYER_SETTINGS_DEFAULT_LANGUAGE_TITLE: 'player_settings_default_language_title',
  PLAYER_SETTINGS_INFORMATION_TITLE: 'player_settings_information_title',
  PLAYER_SETTINGS_PLAYBACK_SPEED_TITLE: 'player_settings_playback_speed_title',
  PLAYER_SETTINGS_SUBTITLES_SELECTION_OFF: 'player_settings_subtitles_selection_off',
  PLAYER_SETTINGS_SUBTITLES_TITLE: 'player_settings_subtitles_title',
  PLAYER_SETTINGS_TITLE: 'player_settings_title',
  PLAYER_TIME_FORMAT: 'player_time_format',
  PLAYER_UP_NEXT_CANCEL: 'player_up_next_cancel',
  PLAYER_UP_NEXT_TITLE: 'player_up_next_title',
} as const;
export type VideoTranslationLabel = ValueOf<typeof VideoTranslationLabel>;

export const VideoPlayerSeekToCommand = {
  SEEK_TO_NOW: 'seekToNow',
  SEEK_TO_POSITION: 'seekToPosition',
  SEEK_TO_TIMESTAMP: 'seekToTimestamp',
} as const;
export type VideoPlayerSeekToCommand = ValueOf<typeof VideoPlayerSeekToCommand>;

/** The quality analytics keys for realms without one of their own. */
export const MuxKeys = settings.playback.muxKeys;

export const defaultPlayerButtons = {
  back: true,
  favourite: false,
  fullscreen: true,
  info: true,
  settings: true,
  stats: false,
  zoom: true,
};
export type PlayerButtons = typeof defaultPlayerButtons;

/** How often the player reports progress. Watch time is counted in steps of this size. */
export const VIDEO_PROGRESS_INTERVAL_SEC = 6;

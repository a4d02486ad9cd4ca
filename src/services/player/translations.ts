import type { LabelKey } from '@/services/translations';
import { VideoTranslationLabel as Key } from './constants';
import type { PlayerTranslations } from './types';

/** Builds the player's text table. `languageCode` is the "en" of "en_US". */
export const transformTranslations = (
  languageCode: string,
  labels: Partial<Record<LabelKey, string>>,
  timeFormat?: string,
): PlayerTranslations => ({
  [Key.PLAYER_ERROR_CONFLICT]: labels.toWatchHereCloseOtherSessionsMobileVersion,
  [Key.PLAYER_ERROR_FORBIDDEN_ACCESS]: labels.youreNotAllowedVideoForbidden,
  [Key.PLAYER_ERROR_FORBIDDEN_TERRITORY]: labels.youreNotAllowedVideoForbidden,
  [Key.PLAYER_ERROR_GENERAL]: labels.pleaseTryAgainVideoError,
  [Key.PLAYER_ERROR_MESSAGE]: labels.errorLoadingVideo,
  [Key.PLAYER_ERROR_RETRY]: labels.tapToRetry,
  [Key.PLAYER_GO_LIVE_BADGE_TEXT]: labels.goLive,
  [Key.PLAYER_LANGUAGE_ISO_CODE]: languageCode,
  [Key.PLAYER_LANG_UNKNOWN]: labels.infoNotAvailable,
  [Key.PLAYER_LIVE_BADGE_TEXT]: labels.live?.toUpperCase(),
  [Key.PLAYER_PLAYLIST_TITLE]: labels.upNext,
  [Key.PLAYER_RESUME_RESTART]: labels.restart,
  [Key.PLAYER_RESUME_RESUME]: labels.resume,
  [Key.PLAYER_SETTINGS_ANNOTATIONS_TITLE]: labels.annotations,
  [Key.PLAYER_SETTINGS_COMMENTARY_TITLE]: labels.audio,
  [Key.PLAYER_SETTINGS_INFORMATION_TITLE]: labels.information,
  [Key.PLAYER_SETTINGS_PLAYBACK_SPEED_TITLE]: labels.playbackRate,
  [Key.PLAYER_SETTINGS_SUBTITLES_SELECTION_OFF]: labels.off,
  [Key.PLAYER_SETTINGS_SUBTITLES_TITLE]: labels.subtitles,
  [Key.PLAYER_SETTINGS_TITLE]: labels.settings,
  [Key.PLAYER_TIME_FORMAT]: timeFormat,
  [Key.PLAYER_UP_NEXT_CANCEL]: labels.cancel,
  [Key.PLAYER_UP_NEXT_TITLE]: labels.upNext,
});

/**
 * Maps each menu to the translation key of its title; the keys also define the valid menu names.
 */
export const MENU_TITLES = {
  settings: 'player_settings_title',
  subtitles: 'player_settings_subtitles_title',
  audio: 'player_settings_commentary_title',
  speed: 'player_settings_playback_speed_title',
  information: 'player_settings_information_title',
  playlist: 'player_playlist_title',
} as const;

export type MenuName = keyof typeof MENU_TITLES;

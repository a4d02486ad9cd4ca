/*
 * Picks the text that names an audio or subtitle track, trying its label, then its language, then
 * a general fallback.
 */
import type { MediaTrack } from '@/platform/videoEngine/types';
import type { PlayerTranslations } from '@/services/player';
import { i18nLanguages } from '@/services/translations';

/** A language's name in that language, without its region. */
function getLanguageName(code: string) {
  const { primaryDialects, languageNames } = i18nLanguages;
  // Only the part before the first hyphen or underscore counts, so "pt-BR" is looked up as "pt".
  const key = primaryDialects[code.toLowerCase().split(/[-_]/)[0] ?? ''];
  return key && languageNames[key]?.[key]?.replace(/ \(.*/, '');
}

export function getTrackName({ label, language }: MediaTrack, texts: PlayerTranslations) {
  // A label that merely repeats the language code is no name, so the language is tried instead. A
  // code without a known name is shown in capitals.
  if (label && label !== language) return label;
  if (language && language !== 'und') return getLanguageName(language) ?? language.toUpperCase();
  return texts.player_settings_default_language_title ?? texts.player_lang_unknown;
}

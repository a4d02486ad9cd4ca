import type { EngineProgress, MediaTrack } from '@/platform/videoEngine/types';
import type { PlayerTranslations } from '@/services/player';
import { i18nLanguages } from '@/services/translations';
import { padTime } from '@/services/utilities';
import { isAtLiveEdge } from './playback/timeline';

/** "1:05" or "1:02:05". Unlike `getDuration`, it has no leading zero and no localised digits. */
export function formatTime(seconds: number) {
  const whole = Math.max(0, Math.floor(seconds));
  const [hours, minutes] = [Math.floor(whole / 3600), Math.floor(whole / 60) % 60];
  return `${hours ? `${hours}:${padTime(minutes)}` : minutes}:${padTime(whole % 60)}`;
}

/** The left-to-right mark keeps the sign in front of the digits in right-to-left text. */
export const formatTimeLeft = (seconds: number) => `\u200E-${formatTime(seconds)}`;

/** How far a live stream is behind; empty at its live edge. */
export const formatTimeBehind = (progress: EngineProgress) =>
  isAtLiveEdge(progress) ? '' : formatTimeLeft(progress.seekable.end - progress.position);

/** A language's name in that language, without its region. */
function getLanguageName(code: string) {
  const { primaryDialects, languageNames } = i18nLanguages;
  const key = primaryDialects[code.toLowerCase().split(/[-_]/)[0] ?? ''];
  return key && languageNames[key]?.[key]?.replace(/ \(.*/, '');
}

export function getTrackName({ label, language }: MediaTrack, texts: PlayerTranslations) {
  if (label && label !== language) return label;
  if (language && language !== 'und') return getLanguageName(language) ?? language.toUpperCase();
  return texts.player_settings_default_language_title ?? texts.player_lang_unknown;
}

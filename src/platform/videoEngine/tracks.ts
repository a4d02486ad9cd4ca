import type { MediaTrack, SideLoadedSubtitle } from './types';

export interface SideLoadedTrack extends MediaTrack {
  uri: string;
}

/** Makes 'eng', 'en_US' and 'en-us' comparable. */
function normalizeLanguage(language: string) {
  try {
    return Intl.getCanonicalLocales(language.replace('_', '-'))[0] ?? language;
  } catch {
    return language.toLowerCase();
  }
}

const getBaseLanguage = (language: string) => normalizeLanguage(language).split('-')[0];

/** Finds a track by its language, its name, or its language without the region. */
export function findTrack(tracks: readonly MediaTrack[], wanted: string | undefined) {
  if (!wanted) return undefined;
  return (
    tracks.find(({ language }) => normalizeLanguage(language) === normalizeLanguage(wanted)) ??
    tracks.find(({ label }) => label?.toLowerCase() === wanted.toLowerCase()) ??
    tracks.find(({ language }) => getBaseLanguage(language) === getBaseLanguage(wanted))
  );
}

/** One track per language: the backend lists a language once for each format. */
export function getSideLoadedTracks(subtitles: readonly SideLoadedSubtitle[]): SideLoadedTrack[] {
  return subtitles
    .filter(({ format }) => /^(web)?vtt$|^srt$/i.test(format))
    .filter((it, index, all) => all.findIndex(({ language }) => language === it.language) === index)
    .map(({ language, uri }) => ({ id: `side-loaded:${language}`, language, uri }));
}

/** A side-loaded track replaces the stream's tracks of the same language. */
export function mergeTextTracks(
  sideLoaded: readonly MediaTrack[],
  inStream: readonly MediaTrack[],
): MediaTrack[] {
  const languages = sideLoaded.map(({ language }) => normalizeLanguage(language));
  return [
    ...sideLoaded.map(({ id, language }) => ({ id, language })),
    ...inStream.filter(({ language }) => !languages.includes(normalizeLanguage(language))),
  ];
}

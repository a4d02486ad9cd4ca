import type { Sport } from './channel';

/** `pod` is a wrapper around two ads, the second skippable; the last four never play. */
export type AdKind = 'single' | 'pod' | 'empty' | 'failing' | 'hanging' | 'hanging-media';

export const mediaUrls = {
  /** `long-light` has audio in en and es, and in-stream subtitles in en, es and fr. */
  film: (origin: string, folder: string) => `${origin}/media/films/${folder}/master.m3u8`,
  /** Side-loaded WebVTT for `long-light`. */
  subtitles: (origin: string, language: 'en' | 'es' | 'ar') =>
    `${origin}/media/films/long-light/subtitles/${language}.vtt`,
  /** 64 seconds, on demand. */
  audioOnly: (origin: string) => `${origin}/media/films/long-light/audio-only.m3u8`,
  /** A five-minute DVR window with date-time marks. */
  live: (origin: string) => `${origin}/media/live/channel/index.m3u8`,
  /** The same with twenty minutes, showing one sport. */
  liveSport: (origin: string, sport: Sport) => `${origin}/media/live/${sport}/index.m3u8`,
  /** Responds with 404. */
  missing: (origin: string) => `${origin}/media/films/missing/master.m3u8`,
  /** A VAST document; each ad lasts six seconds. */
  adTag: (origin: string, kind: AdKind = 'single') => `${origin}/ads/vast/${kind}`,
};

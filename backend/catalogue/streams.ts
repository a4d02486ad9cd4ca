import type { ContentId, ContentItem } from '@/api/contentModel';
import type { VodPlaybackInfo } from '@/api/video';
import { mediaUrls } from '../media/urls';
import { PlaybackCases } from './playbackCases';

export const LONG_LIGHT = { folder: 'long-light', seconds: 64 };
const SIGNAL_FIRES = { folder: 'signal-fires', seconds: 48 };

/** Every video plays one of the two films. */
function getFilm(id: ContentId) {
  const isPlaybackCase = Object.values<number>(PlaybackCases).includes(Number(id));
  return isPlaybackCase || Number(id) % 2 === 1 ? LONG_LIGHT : SIGNAL_FIRES;
}

// A catalogue video claims to be much longer than the film that it plays, so a position is
// converted by the fraction watched. Cards and the history use catalogue time, the player film time.
const toFilmSeconds = ({ id, duration }: ContentItem, seconds: number) =>
  duration ? Math.floor(Math.min(1, seconds / duration) * getFilm(id).seconds) : 0;
export const toCatalogueSeconds = ({ id, duration = 0 }: ContentItem, seconds: number) =>
  Math.ceil(Math.min(1, seconds / getFilm(id).seconds) * duration);

export function getVodStreams(origin: string, id: number): VodPlaybackInfo {
  const film = getFilm(id);
  const files = `${origin}/media/films/${film.folder}`;
  const hasExtras = film === LONG_LIGHT;
  const source = {
    url: mediaUrls.film(origin, film.folder),
    subtitles: (hasExtras ? (['en', 'es', 'ar'] as const) : []).map(language => ({
      language,
      format: 'vtt',
      url: mediaUrls.subtitles(origin, language),
    })),
  };
  const annotations = {
    ...(hasExtras && { titles: `${files}/chapters.vtt` }),
    thumbnails: `${files}/thumbnails.vtt`,
  };
  const broken = [1, 2].map(cdn => ({ url: `${mediaUrls.missing(origin)}?cdn=${cdn}` }));

  switch (id) {
    case PlaybackCases.AUDIO_ONLY:
      return { hls: [{ url: mediaUrls.audioOnly(origin) }] };
    case PlaybackCases.FIRST_SOURCES_FAIL:
      return { hls: [...broken, source], annotations };
    case PlaybackCases.ALL_SOURCES_FAIL:
      return { hls: broken };
    case PlaybackCases.NO_STREAM:
      return { hls: [] };
    case PlaybackCases.DASH_ONLY:
      return { dash: [{ url: `${files}/manifest.mpd` }] };
    default:
      return { hls: [source], annotations };
  }
}

export function getPlayerUrl(origin: string, kind: 'vod' | 'event', item: ContentItem) {
  // That URL is called without a token, so it carries the user's position.
  const position = item.watchProgress ? `?position=${toFilmSeconds(item, item.watchProgress)}` : '';
  return `${origin}/playback/${kind}/${item.id}${position}`;
}

/*
 * Turns stream subtitles into tracks for a load, and a list of cast tracks into menu groups with a
 * lookup by id. Subtitles are numbered after filtering, so a.vtt, b.srt and c.vtt give ids 0 and
 * 1.
 */
import type { StreamSubtitle } from '@/api/video';
import { TrackType } from './device';
import { type CastTrack, ChromecastTrackTypes } from './types';

/** The subtitle tracks for a media load; a receiver reads WebVTT only. */
export const formatSubtitle = (subtitles: StreamSubtitle[] = []) =>
  subtitles
    .filter(({ url }) => url.endsWith('.vtt'))
    .map(({ lang, language, url }, id) => ({
      id,
      language: lang || language,
      name: lang || language,
      url,
      type: TrackType.SUBTITLES,
    }));

/**
 * The groups keep the order of the incoming list.
 */
export const transformTrackData = (tracks: CastTrack[]) => ({
  audioTracks: tracks.filter(({ type }) => type === ChromecastTrackTypes.AUDIO),
  textTracks: tracks.filter(({ type }) => type === ChromecastTrackTypes.TEXT),
  tracksById: Object.fromEntries(tracks.map(track => [track.id, track])),
});

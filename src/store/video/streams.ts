import {
  isLiveStreamInfo,
  type PlaybackInfo,
  type StreamInfo,
  type StreamSubtitle,
} from '@/api/video';
import type { SideLoadedSubtitle } from '@/platform/videoEngine/types';

function normalizeStreamData(info?: PlaybackInfo | null): StreamInfo {
  if (!info) return {};
  if (!isLiveStreamInfo(info)) return info;

  const { hlsWidevine, tracks, description, duration, eventId, statusCode } = info;
  const dashUrl = info.dash?.url || info.dashUrl;
  const hlsUrl = info.hls?.url || info.hlsUrl;
  return {
    ...(dashUrl && { dash: [{ url: dashUrl }] }),
    ...(hlsUrl && { hls: [{ url: hlsUrl }] }),
    ...(hlsWidevine && { hlsWidevine: [hlsWidevine] }),
    ...(tracks && {
      annotations: { titles: tracks.chaptersUrl, thumbnails: tracks.thumbnailsUrl },
    }),
    legacy: { description, duration, eventId, statusCode },
  };
}

const getFormattedSubtitles = (subtitles: StreamSubtitle[] = []): SideLoadedSubtitle[] =>
  subtitles.map(({ format = '', lang, language = '', url }) => ({
    format,
    language: lang || language,
    uri: url,
  }));

export const VideoTransformers = { normalizeStreamData, getFormattedSubtitles };

import { http } from '@/services/dependencyManager';
import { appendQuery } from '@/utils/appendQuery';
import * as s from '@/utils/schema';
import { type ContentId, isContentTypeLive, isContentTypeVod } from './contentModel';
import { optionalId } from './contentModel/schemas';
import { getContentEndpoint } from './contentPaths';
import { getApiUrl, path } from './endPoints';
import { liveAnnotationSourceFields } from './liveAnnotation';
import { parseBody } from './responseBody';

const subtitleSchema = s.object({
  lang: s.optionalString,
  language: s.optionalString,
  url: s.string,
  format: s.optionalString,
});
export type StreamSubtitle = s.Infer<typeof subtitleSchema>;

const streamSchema = s.object({ url: s.string, subtitles: s.optional(s.array(subtitleSchema)) });
export type StreamSource = s.Infer<typeof streamSchema>;

/** The URLs of the chapter and thumbnail WebVTT files, and of the live annotations. */
const annotations = s.optional(
  s.object({
    titles: s.optionalString,
    thumbnails: s.optionalString,
    ...liveAnnotationSourceFields,
  }),
);

const liveDetails = {
  description: s.optionalString,
  duration: s.optionalNumber,
  eventId: optionalId,
  statusCode: optionalId,
};

const liveSchema = s.object({
  ...liveDetails,
  hlsUrl: s.optionalString,
  hls: s.optional(streamSchema),
  dashUrl: s.optionalString,
  dash: s.optional(streamSchema),
  hlsWidevine: s.optional(streamSchema),
  tracks: s.optional(s.object({ chaptersUrl: s.optionalString, thumbnailsUrl: s.optionalString })),
  annotations,
});
export type LivePlaybackInfo = s.Infer<typeof liveSchema>;

const streams = s.optional(s.array(streamSchema));
const vodFields = {
  hls: streams,
  dash: streams,
  hlsWidevine: streams,
  smoothStreaming: streams,
  annotations,
};
export type VodPlaybackInfo = s.ObjectOf<typeof vodFields>;

const vodSchema: s.Schema<VodPlaybackInfo> = s.object({
  ...vodFields,
  // Unlisted fields pass through, and a malformed one of these would read as a live stream.
  hlsUrl: s.optionalString,
  dashUrl: s.optionalString,
  // It replaces the item's, and playback cannot start at a malformed one.
  watchProgress: s.optionalNumber,
});

export type PlaybackInfo = LivePlaybackInfo | VodPlaybackInfo;

/** A video's streams in the on-demand form; empty when the backend returned none. */
export type StreamInfo = VodPlaybackInfo & { legacy?: s.ObjectOf<typeof liveDetails> };

export const isLiveStreamInfo = (info: PlaybackInfo): info is LivePlaybackInfo =>
  ('hlsUrl' in info && Boolean(info.hlsUrl)) ||
  ('dashUrl' in info && Boolean(info.dashUrl)) ||
  [info.hls, info.dash].some(stream => stream && 'url' in stream);

export const isVodStreamInfo = (info: PlaybackInfo): info is VodPlaybackInfo =>
  [info.hls, info.dash, 'smoothStreaming' in info && info.smoothStreaming].some(Array.isArray);

export const hasStreamInfo = ({ hls, dash }: StreamInfo) => Boolean(hls?.length || dash?.length);

const playbackInfoSchema: s.Schema<PlaybackInfo> = value => {
  const live = s.tryParse(liveSchema, value);
  return live && isLiveStreamInfo(live) ? live : vodSchema(value);
};

interface StreamRequest {
  id: ContentId;
  type: string;
}

async function getPlayerUrl({ id, type }: StreamRequest) {
  const endpoint = getContentEndpoint(type, 'getPlaybackUrl');
  const url = isContentTypeVod(type) ? getApiUrl('v3', endpoint, id) : path(endpoint, id);
  const schema = s.object({ playerUrlCallback: s.string });
  return (await parseBody(schema, http().get(url), 'stream')).playerUrlCallback;
}

/** Resolves to null on any failure. The player URL is signed, so it gets no access token. */
export async function getPlaybackInfo(request: StreamRequest, playerUrlCallback?: string) {
  try {
    const playerUrl = playerUrlCallback || (await getPlayerUrl(request));
    const url = isContentTypeLive(request.type) ? appendQuery(playerUrl, 'dvr=true') : playerUrl;
    return await parseBody(playbackInfoSchema, http().fetch(url), 'playback info');
  } catch {
    return null;
  }
}

export const VideoApi = { getPlaybackInfo };

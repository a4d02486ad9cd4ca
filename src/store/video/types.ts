import type { ContentId, ContentItem } from '@/api/contentModel';

export interface ChapterMark {
  /** Whole seconds from the start. */
  position: number;
  name: string;
  thumbnail: string | null;
}

export interface StreamSource {
  url: string;
  subtitles?: { lang?: string; language?: string; url: string; format: string }[];
}

/** A video's stream URLs; empty when the backend returned none. */
export interface StreamInfo {
  hls?: StreamSource[];
  dash?: StreamSource[];
  hlsWidevine?: StreamSource[];
  smoothStreaming?: StreamSource[];
  annotations?: { titles?: string; thumbnails?: string; json?: string };
  legacy?: { description?: string; duration?: number; eventId?: ContentId; statusCode?: string };
}

/** Ad targeting values, passed along with each video that a screen opens. */
export interface AdConfig {
  /** The fourth level of the ad unit: the section or screen. */
  iuLevelFour?: string;
  /** The title of the row that the video was opened from. */
  row?: string;
  /** The category of the channel in the programme guide. */
  neighbourhood?: string;
}

/** The list that a video was opened from. */
export interface RelatedVideoPayload {
  type: string;
  id: ContentId;
}

export interface VideoSession {
  identifier: {
    sessionId: string;
    videoId: ContentId;
    videoType: string;
    playlistId?: ContentId;
    seasonId?: ContentId;
  };
  adConfig?: AdConfig;
  isFetching: boolean;
  /** Present after a failure only. */
  error?: unknown;
  /** Seconds. */
  resumePosition?: number;
  streamInfo?: StreamInfo;
  annotations?: ChapterMark[];
  video?: ContentItem & StreamInfo;
}

/** The video that the overlay shows. */
export interface CurrentVideo {
  id: ContentId;
  type: string;
  sessionId: string;
  adConfig?: AdConfig;
  matchId?: ContentId;
  playlistId?: ContentId;
  programmeId?: ContentId;
  relatedVideoPayload?: RelatedVideoPayload;
  resumePosition?: number;
  seasonId?: ContentId;
  shouldPlayOffline?: boolean;
  stats?: { id: ContentId };
  /** When it was set, in milliseconds since the epoch. */
  time: number;
  watchlistId?: ContentId;
  watchlistOwnerId?: ContentId;
}

export interface VideoState {
  /** One for each playback, by its session id. */
  sessions: Record<string, VideoSession>;
  currentVideo?: CurrentVideo;
  /** The most recent selection, shared by all sessions. */
  audioTrackLanguage?: string;
}

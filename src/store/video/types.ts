import type { ContentId, ContentItem, IncludePlaybackDetailsType } from '@/api/contentModel';
import type { StreamInfo } from '@/api/video';
import type { ViewingChoices } from '@/services/player';
import type { ValueOf } from '@/utils/valueOf';

export type { StreamInfo };

/** `NO_ACCESS` is 0, so test a session's `error` for presence and not for truth. */
export const VideoError = {
  /** The item is missing, or its access level is not GRANTED. */
  NO_ACCESS: 0,
  /** The video has neither an HLS nor a DASH stream. */
  NO_HLS_URL: 1,
} as const;
export type VideoError = ValueOf<typeof VideoError>;

export interface ChapterMark {
  /** Whole seconds from the start. */
  position: number;
  name: string;
  thumbnail: string | null;
}

/** A catalogue item overlaid by its stream information. */
export type Video = ContentItem & StreamInfo;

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

export interface VideoSessionRequest {
  sessionId: string;
  videoId: ContentId;
  videoType: string;
  adConfig?: AdConfig;
  includePlaybackDetails?: IncludePlaybackDetailsType;
  playlistId?: ContentId;
  seasonId?: ContentId;
  watchlistId?: ContentId;
  watchlistOwnerId?: ContentId;
  resumePosition?: number;
  shouldFetchUpNext?: boolean;
  /** The size of the up-next list. */
  size?: number;
}

export interface StoredVideoSession {
  identifier: {
    sessionId: string;
    videoId: ContentId;
    videoType: string;
    playlistId?: ContentId;
    seasonId?: ContentId;
  };
  adConfig?: AdConfig;
  isFetching: boolean;
  /** Present after a failure only: a `VideoError`, or what the failed step threw. */
  error?: unknown;
  /** Seconds; for a live video, milliseconds since the epoch. */
  resumePosition?: number;
  /** How the user watched the video before something else took the player's place. */
  choices?: Partial<ViewingChoices>;
  streamInfo?: StreamInfo;
  annotations?: ChapterMark[];
  video?: Video;
}

/** A session as `getVideoSession` composes it from the video, content and up-next slices. */
export interface VideoSession extends Omit<StoredVideoSession, 'video'> {
  /** Empty until the item is in the content slice. */
  video: Partial<Video>;
  /** The playlist around the video; absent when it has no neighbours. */
  upNext?: ContentItem[];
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
  /** One for each playback, by its session id. A failure without a request leaves a partial one. */
  sessions: Record<string, Partial<StoredVideoSession>>;
  currentVideo?: CurrentVideo;
  /** The most recent selection, shared by all sessions. */
  audioTrackLanguage?: string;
}

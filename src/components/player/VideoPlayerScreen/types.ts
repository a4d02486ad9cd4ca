import type { ContentId } from '@/api/contentModel';
import type { PlayerButtons } from '@/services/player';
import type { AdConfig, CurrentVideo, RelatedVideoPayload, Video } from '@/store/video/types';

/** What to play. */
export type EventInfo = Pick<
  CurrentVideo,
  | 'id'
  | 'type'
  | 'playlistId'
  | 'resumePosition'
  | 'seasonId'
  | 'shouldPlayOffline'
  | 'stats'
  | 'watchlistId'
  | 'watchlistOwnerId'
>;

export interface MinimiseRequest {
  isAudioOnly: boolean;
  /** False while the screen shows a loader or a message instead of the player. */
  canPlay: boolean;
}

export interface VideoPlayerScreenProps {
  /** The navigation component that hosts the screen. */
  componentId: string;
  /** A screen plays one session, so hosts use the id as its `key`. */
  sessionId: string;
  eventInfo: EventInfo;
  adConfig?: AdConfig;
  relatedVideoPayload?: RelatedVideoPayload;
  /** The football match shown beside the player; without it, each video shows its own. */
  matchId?: ContentId;
  thumbnailUrl?: string;
  /** The player is always in landscape and full screen. */
  fullScreenOnly?: boolean;
  minimised?: boolean;
  /** Called when the user leaves the full-size player. */
  onMinimise?: (request: MinimiseRequest) => void;
  /** The screen sits inline in a section page. */
  embed?: boolean;
  buttons?: PlayerButtons;
  withVideoDetails?: boolean;
}

/** What the screen passes to its player, poster and details. */
export interface PaneProps {
  screen: VideoPlayerScreenProps;
  /** Undefined until the item has loaded. */
  video?: Video;
  /** The football match that the video shows. */
  matchId?: ContentId;
  isFullScreen: boolean;
}

import type { ReactNode, RefObject } from 'react';
import type { ContentId } from '@/api/contentModel';
import type { PlayerButtons } from '@/services/player';
import type { LabelMap } from '@/services/translations';
import type { LiveAnnotationSession } from '@/store/liveAnnotation/types';
import type {
  PlayerCommands,
  PlayerEventHandlers,
  PlayerViewInputs,
  Playlist,
} from '../PlayerView';

type ViewInputs = Pick<
  PlayerViewInputs,
  'annotations' | 'lumoConfig' | 'partialVideoInformation' | 'playNextSource' | 'source' | 'theme'
>;

export interface VideoPlayerProps extends ViewInputs, PlayerEventHandlers {
  ref: RefObject<PlayerCommands | null>;
  /** The playing item, which a viewer-id notice is matched against. */
  id?: ContentId;
  type?: string;
  width: number;
  height: number;
  buttons?: PlayerButtons;
  upNext?: Playlist;
  /** A language key such as "en_US". */
  selectedLanguage: string;
  translations: LabelMap;
  isFullScreen?: boolean;
  embed?: boolean;
  minimised?: boolean;
  isAndroidPipActive?: boolean;
  shouldPlayOffline?: boolean;
  isFavourite?: boolean;
  isMiniPlayerEnabled?: boolean;
  isPipEnabled?: boolean;
  isShareplayEnabled?: boolean;
  isLive?: boolean;
  isStatsOpen?: boolean;
  /** The football match that the statistics belong to. */
  matchId?: ContentId;
  /** The session's match events; a live video that has them sits at the top of the split view. */
  liveAnnotation?: LiveAnnotationSession;
  renderSideBarComponent?(): ReactNode;
}

import { isContentLive, isContentVod } from './contentTypes';
import { AccessTypes, VideoStates, VideoTypesConstants } from './enumerations';
import type { ContentItem } from './types';

const PLAYBACK_KINDS: ReadonlyMap<string, VideoTypesConstants> = new Map(
  Object.entries(VideoTypesConstants),
);

/** The playback kind of a content type, or null if it cannot be played. */
export const getContentType = (type: string) => PLAYBACK_KINDS.get(type) ?? null;

/** Whether the user may watch the item. Without an access level, it is locked. */
export const isWatchable = (item?: Pick<ContentItem, 'accessLevel'>) =>
  item?.accessLevel === AccessTypes.GRANTED;

/** Whether the user may download the video. */
export const isDownloadAllowed = ({ contentDownload }: Pick<ContentItem, 'contentDownload'>) =>
  contentDownload?.permission === 'ALLOWED';

export const isVod = (type: string) => getContentType(type) === VideoTypesConstants.VOD;
export const isLive = (type: string, state: VideoStates) =>
  getContentType(type) === VideoTypesConstants.LIVE && state === VideoStates.LIVE_STARTED;
export const isUpcoming = (type: string, state: VideoStates) =>
  getContentType(type) === VideoTypesConstants.LIVE && state === VideoStates.LIVE_UPCOMING;

/** Unlike `isContentLive`, which tests the type, this is true only while the event is broadcast. */
export const isOnAir = (item?: Partial<ContentItem>) => isContentLive(item) && item?.live === true;
/** A live event that is not on air, whether its start is ahead or past. */
export const isOffAir = (item?: Partial<ContentItem>) => isContentLive(item) && !item?.live;

export const getIsUpcomingEvent = (type: string, live?: boolean, startDate = 0) =>
  getContentType(type) === VideoTypesConstants.LIVE && live === false && startDate >= Date.now();

type PlaybackFields = Pick<ContentItem, 'type' | 'live' | 'watchProgress' | 'duration'>;

export function getVideoPlaybackState(item: PlaybackFields): VideoStates {
  if (isContentLive(item)) {
    return item.live ? VideoStates.LIVE_STARTED : VideoStates.LIVE_UPCOMING;
  }
  if (!isContentVod(item) || !item.watchProgress) return VideoStates.VOD;
  return item.watchProgress === item.duration ? VideoStates.VOD_ENDED : VideoStates.VOD_STARTED;
}

import {
  type ContentId,
  type EContentType,
  IncludePlaybackDetailsType,
  isContentTypeLive,
  isContentTypeVod,
  isWatchable,
} from '@/api/contentModel';
import { showActionSheet } from '@/navigation';
import { createCastSessionId } from '@/routing/cast';
import { GoogleCastManager } from '@/services/cast/GoogleCastManager';
import { isTablet } from '@/services/utilities';
import { getStore } from '@/store';
import { ChromecastControllerActions } from '@/store/chromecast/actions';
import { getChromecastState } from '@/store/chromecast/selectors';
import { ChromecastCastStates } from '@/store/chromecast/types';
import { getChromecastEventInfo } from '@/store/chromecast/videoSelectors';
import { ContentSelectors } from '@/store/content/selectors';
import { VideoActions } from '@/store/video/actions';
import { DeviceManagerExpandedControllerScreen } from './DeviceManager/DeviceManagerExpandedControllerScreen';

interface Item {
  id: ContentId;
  type: EContentType;
  live?: boolean;
}

/** Hands a pressed item to the running cast. Returns false if the cast does not take it. */
export function startChromeCast({ id, type, live }: Item) {
  const { dispatch, getState } = getStore();
  if (String(getChromecastEventInfo(getState())?.id) === String(id)) {
    if (isTablet) showActionSheet(DeviceManagerExpandedControllerScreen, {});
    return true;
  }

  const { castState, videoSessionId } = getChromecastState(getState());
  if (!videoSessionId || castState !== ChromecastCastStates.CONNECTED) return false;
  const stored = ContentSelectors.getContent(getState(), id, type);
  const isOnAir = isContentTypeLive(type) && (stored?.live ?? live);
  // A locked item is left to the access gate, which offers sign-in or explains the block.
  const isLocked = stored?.accessLevel && !isWatchable(stored);
  if (isLocked || !(isContentTypeVod(type) || isOnAir)) return false;

  // The local position belongs to another video.
  GoogleCastManager.clearWatchProgress();
  const sessionId = createCastSessionId();
  dispatch(
    VideoActions.createVideoSessionRequest({
      includePlaybackDetails: IncludePlaybackDetailsType.URL,
      sessionId,
      videoId: id,
      videoType: type,
    }),
  );
  dispatch(ChromecastControllerActions.start({ sessionId }));
  return true;
}

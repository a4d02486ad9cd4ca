import {
  type ContentId,
  type EContentType,
  isContentTypeLive,
  isContentTypeVod,
  isWatchable,
} from '@/api/contentModel';
import { showActionSheet } from '@/navigation';
import { createCastSessionRequest } from '@/routing/cast';
import { GoogleCastManager } from '@/services/cast/GoogleCastManager';
import { isTablet } from '@/services/utilities';
import { getStore } from '@/store';
import { ChromecastControllerActions } from '@/store/chromecast/actions';
import { getChromecastVideoSessionId, isCastConnected } from '@/store/chromecast/selectors';
import { getChromecastEventInfo } from '@/store/chromecast/videoSelectors';
import { ContentSelectors } from '@/store/content/selectors';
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

  if (!getChromecastVideoSessionId(getState()) || !isCastConnected(getState())) return false;
  const stored = ContentSelectors.getContent(getState(), id, type);
  const isOnAir = isContentTypeLive(type) && (stored?.live ?? live);
  // A locked item is left to the access gate, which offers sign-in or explains the block.
  const isLocked = stored?.accessLevel && !isWatchable(stored);
  if (isLocked || !(isContentTypeVod(type) || isOnAir)) return false;

  // The local position belongs to another video.
  GoogleCastManager.clearWatchProgress();
  const request = createCastSessionRequest({ id, type });
  dispatch(request);
  dispatch(ChromecastControllerActions.start({ sessionId: request.payload.sessionId }));
  return true;
}

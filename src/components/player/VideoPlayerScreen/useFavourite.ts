import { isContentEPGLive, isContentVod } from '@/api/contentModel';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { showToast } from '@/navigation';
import { AnalyticsEvents } from '@/services/analytics';
import { getLabel } from '@/services/translations';
import { ContentActions } from '@/store/content/actions';
import { useAppDispatch } from '@/store/hooks';
import type { Video } from '@/store/video/types';
import type { VideoAnalytics } from './useVideoAnalytics';

const { VideoEvents } = AnalyticsEvents;

export type Favourite = ReturnType<typeof useFavourite>;

/** A video and a live channel have separate favourite flags and requests. */
export function useFavourite(video: Video | undefined, { track }: VideoAnalytics) {
  const dispatch = useAppDispatch();
  const { favourite, favouriteChannel } = video ?? {};
  const isVod = isContentVod(video);
  const channelId = isContentEPGLive(video) ? video?.programmingInfo?.channelId : undefined;
  const isFavourite = Boolean(isVod ? favourite : channelId && favouriteChannel);

  const toggle = useStableCallback(() => {
    if (!video) return;
    const { id, type } = video;
    if (isVod) {
      track(isFavourite ? VideoEvents.FAVORITES_REMOVE : VideoEvents.FAVORITES_ADD);
      dispatch(ContentActions.favouriteContentRequest({ id, type, favourite: !isFavourite }));
    } else if (channelId) {
      const request = { channelIds: [channelId], shouldFavourite: !isFavourite };
      dispatch(ContentActions.favouriteEPGChannelRequest(request));
    }
  });
  const toggleWithToast = useStableCallback(() => {
    if (!video) return;
    toggle();
    showToast(getLabel(favourite ? 'removedFromFavourites' : 'addedToFavourites'));
  });
  return { isFavourite, toggle, toggleWithToast };
}

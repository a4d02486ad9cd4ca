import { useCallback, useMemo } from 'react';
import { type ContentId, ContentSection, Endpoints, type PagingInfo } from '@/api/contentModel';
import { PAGE_SIZES } from '@/api/pageSizes';
import { VideoCollection } from '@/components/collections/VideoCollection';
import { useOnFinished } from '@/components/hooks/useOnFinished';
import { useRequest } from '@/components/hooks/useRequest';
import { useVideoSessionId } from '@/components/hooks/useVideoSessionId';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { Analytics, AnalyticsEvents } from '@/services/analytics';
import { ConnectionStateSelector } from '@/store/connectionState/slice';
import { ContentActions } from '@/store/content/actions';
import { getPlaylistBucketId } from '@/store/content/listBuckets';
import { ContentSelectors } from '@/store/content/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

const adConfig = { iuLevelFour: Screens.PLAYLIST };

const getRequest = (id: ContentId) => ({
  id,
  bucketId: getPlaylistBucketId(id),
  section: ContentSection.PLAYLIST,
  endpoint: Endpoints.PLAYLIST,
  sectionProps: { resultPerPage: PAGE_SIZES.playlist },
});

function PlaylistScreen({
  componentId,
  playlistInfo: { id },
  sessionId,
}: ScreenComponentProps<typeof Screens.PLAYLIST>) {
  const dispatch = useAppDispatch();
  const getPlaylist = useMemo(ContentSelectors.makeGetPlaylistInfoById, []);
  const { data, isFetching, error } = useAppSelector(state => getPlaylist(state, id));
  const isOffline = useAppSelector(ConnectionStateSelector.getIsOffline);
  const title = data?.title || data?.name;

  const fetch = useCallback(
    () => dispatch(ContentActions.fetchContentRequest(getRequest(id))),
    [dispatch, id],
  );
  const isUnsent = useRequest(fetch);
  useOnFinished(isOffline, () =>
    dispatch(ContentActions.fetchContentRequest({ ...getRequest(id), keepsPages: true })),
  );
  useVideoSessionId(sessionId);

  function fetchNext({ page }: PagingInfo) {
    if (!data?.videos.vods.length) return;
    dispatch(ContentActions.fetchContentNextPageRequest(getRequest(id)));
    Analytics.track(AnalyticsEvents.PlaylistEvents.LOAD_MORE, { id, title, page });
  }

  return (
    <VideoCollection
      componentId={componentId}
      title={title}
      description={data?.description}
      coverUrl={data?.coverUrl}
      content={data?.videos.vods}
      isFetching={isUnsent || isFetching}
      paging={data?.videos.paging}
      isFetchingNext={data?.videos.isFetchingNext}
      hasNextPageFailed={data?.videos.hasNextPageFailed}
      onEndReached={fetchNext}
      noResults={error ? { hasFailed: true, action: fetch } : undefined}
      adConfig={adConfig}
      relatedVideoPayload={useMemo(() => ({ type: 'PLAYLIST', id: String(id) }), [id])}
      playlistId={id}
    />
  );
}

export const Playlist = withScreenWrapper(PlaylistScreen, { showDeviceManager: true });

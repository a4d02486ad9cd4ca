import { useCallback, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { tint } from '@/assets/colours';
import { images } from '@/assets/images';
import { VideoCollection } from '@/components/collections/VideoCollection';
import { MAX_NAME_LENGTH } from '@/components/collections/WatchlistSheet';
import { useRealm } from '@/components/contexts/RealmContext';
import { useBackHandler } from '@/components/hooks/useBackHandler';
import { useScreenEvents } from '@/components/hooks/useScreenEvents';
import { ActionSheetTextInput, showActionSheetMenu } from '@/components/shell/ActionSheet';
import { ContentLoader } from '@/components/shell/ContentLoader';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { Screens } from '@/config/screens';
import {
  type ActionSheetContentProps,
  type ScreenComponentProps,
  showActionSheet,
} from '@/navigation';
import { navigation } from '@/platform/navigation';
import { getLabel } from '@/services/translations';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { WatchlistActions } from '@/store/watchlist/actions';
import { WatchlistSelectors } from '@/store/watchlist/selectors';
import { isDetailedWatchlist } from '@/store/watchlist/typeGuards';
import { QuadImage } from './QuadImage';
import { useTopBarButton } from './useTopBarButton';
import { useWatchlistFetch } from './useWatchlistFetch';

const MENU = ['rename', 'delete', 'cancel'] as const;

const NO_VIDEOS = {
  title: 'noResultsWatchlist',
  description: 'noResultsWatchlistDescription',
  icon: 'Watchlist',
} as const;

function WatchlistScreen({
  componentId,
  watchlistExternalId,
}: ScreenComponentProps<typeof Screens.WATCHLIST>) {
  const dispatch = useAppDispatch();
  const { isDeleting } = useAppSelector(WatchlistSelectors.getNormalizedState);
  const watchlist = useAppSelector(state =>
    WatchlistSelectors.getWatchlistById(state, watchlistExternalId),
  );
  const content = isDetailedWatchlist(watchlist) ? watchlist.content : undefined;
  const [isDeleteMode, setIsDeleteMode] = useState(false);
  // The mode's controls belong to the videos.
  if (isDeleteMode && !content?.length) setIsDeleteMode(false);

  const fetch = useCallback(
    () => dispatch(WatchlistActions.fetchByIdRequest({ watchlistExternalId })),
    [dispatch, watchlistExternalId],
  );
  const { failure, ...status } = useWatchlistFetch(fetch, watchlistExternalId);

  function handleHeaderMenuPressed() {
    if (isDeleteMode) return setIsDeleteMode(false);
    showActionSheetMenu({
      options: MENU.map(key => getLabel(key)),
      destructiveButtonIndex: MENU.indexOf('delete'),
      cancelButtonIndex: MENU.indexOf('cancel'),
      onSelect(index) {
        if (MENU[index] === 'delete') setIsDeleteMode(true);
        if (MENU[index] === 'rename') {
          showActionSheet(ActionSheetWatchlistRename, {
            watchlistExternalId,
            name: watchlist?.name,
          });
        }
      },
    });
  }
  useEndOnBack(componentId, isDeleteMode, () => setIsDeleteMode(false));
  useTopBarButton(componentId, {
    icon: 'VerticalDots',
    label: getLabel('more'),
    onPress: handleHeaderMenuPressed,
  });

  function remove([contentId]: number[]) {
    if (contentId === undefined) return;
    const callback = () =>
      dispatch(WatchlistActions.fetchByIdRequest({ watchlistExternalId, keepsPages: true }));
    dispatch(WatchlistActions.removeVodRequest({ contentId, watchlistExternalId, callback }));
    setIsDeleteMode(false);
  }

  return (
    <ContentLoader
      data={content}
      isLoading={status.isFetching && !content?.length}
      noResults={failure ?? NO_VIDEOS}
    >
      <VideoCollection
        componentId={componentId}
        title={watchlist?.name}
        CoverComponent={<QuadImage images={watchlist?.thumbnails} isCover />}
        content={content}
        paging={watchlist?.pagingInfo}
        {...status}
        onEndReached={({ lastSeen }) =>
          dispatch(WatchlistActions.fetchNextVodsRequest({ watchlistExternalId, lastSeen }))
        }
        isDeleteMode={isDeleteMode}
        isDeleting={isDeleting}
        onDelete={remove}
        onCancel={() => setIsDeleteMode(false)}
        relatedVideoPayload={{ type: 'WATCHLIST', id: String(watchlistExternalId) }}
        watchlistId={watchlistExternalId}
        watchlistOwnerId={watchlist?.ownerExternalId}
      />
    </ContentLoader>
  );
}

export const Watchlist = withScreenWrapper(WatchlistScreen);

/** While a mode is active, every way back ends it instead of leaving the screen. */
function useEndOnBack(componentId: string, isActive: boolean, onEnd: () => void) {
  useBackHandler(componentId, () => isActive && onEnd());
  useScreenEvents(componentId, { buttonPressed: ({ buttonId }) => buttonId === 'end' && onEnd() });
  useLayoutEffect(() => {
    const end = { id: 'end', icon: images.close, accessibilityLabel: getLabel('close') };
    navigation.mergeOptions(componentId, {
      popGesture: !isActive,
      topBar: { leftButtons: isActive ? [end] : [] },
    });
  }, [componentId, isActive]);
}

interface ActionSheetWatchlistRenameProps extends Pick<ActionSheetContentProps, 'onPressClose'> {
  watchlistExternalId: number;
  /** The current name. */
  name?: string;
}

function ActionSheetWatchlistRename({
  watchlistExternalId,
  name,
  onPressClose,
}: ActionSheetWatchlistRenameProps) {
  const { background } = useRealm().theme.colors;
  const dispatch = useAppDispatch();
  const { isRenaming, error } = useAppSelector(WatchlistSelectors.getNormalizedState);

  return (
    <View style={{ padding: StyleMetrics.PADDING, backgroundColor: tint(background) }}>
      <ActionSheetTextInput
        title={getLabel('rename')}
        input={name}
        maxLength={MAX_NAME_LENGTH}
        isLoading={isRenaming}
        error={error}
        onButtonPress={text =>
          dispatch(WatchlistActions.renameRequest({ name: text, watchlistExternalId }))
        }
        dismiss={onPressClose}
      />
    </View>
  );
}

import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { getTopInset } from '@/components/catalogue/SectionList/topInset';
import { showWatchlistSheet } from '@/components/collections/WatchlistSheet';
import { useHasNextPageFailed } from '@/components/hooks/useHasNextPageFailed';
import { useOnFinished } from '@/components/hooks/useOnFinished';
import { ContentLoader } from '@/components/shell/ContentLoader';
import { EnhancedFlatList } from '@/components/shell/EnhancedFlatList';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { FadeAnimation } from '@/components/ui/FadeAnimation';
import { Loader } from '@/components/ui/Loader';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { callErrorAlert } from '@/services/alerts';
import { getLabel } from '@/services/translations';
import { isTablet } from '@/services/utilities';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { WatchlistActions } from '@/store/watchlist/actions';
import { WatchlistSelectors } from '@/store/watchlist/selectors';
import { useTopBarButton } from '../useTopBarButton';
import { useWatchlistFetch } from '../useWatchlistFetch';
import { styles } from './styles';
import { WatchlistCard } from './WatchlistCard';

const create = () => showWatchlistSheet();

const NO_WATCHLISTS = {
  title: 'noWatchlists',
  description: 'noWatchlistsAvailable',
  icon: 'Watchlist',
  actionText: 'create',
  action: create,
} as const;

function WatchlistsScreen({
  componentId,
}: ScreenComponentProps<typeof Screens.WATCHLIST_COLLECTION>) {
  const dispatch = useAppDispatch();
  const { watchlists, pagingInfo, isFetching, isFetchingNext, isDeleting, error } = useAppSelector(
    WatchlistSelectors.getState,
  );
  const fetch = useCallback(() => dispatch(WatchlistActions.fetchRequest()), [dispatch]);
  const { isLoading, failure } = useWatchlistFetch(fetch, 'isFetching');
  const hasNextPageFailed = useHasNextPageFailed(isFetchingNext, pagingInfo.lastSeen);
  useOnFinished(isDeleting, () => error && callErrorAlert(error));
  useTopBarButton(componentId, {
    icon: 'Plus',
    label: getLabel('createWatchlist'),
    onPress: create,
  });

  const [topInset] = useState(getTopInset);
  return (
    <ContentLoader
      data={watchlists}
      isLoading={isLoading && watchlists.length === 0}
      noResults={failure ?? NO_WATCHLISTS}
    >
      <FadeAnimation style={styles.fill}>
        <EnhancedFlatList
          {...topInset.list}
          data={watchlists}
          keyExtractor={({ watchlistExternalId }) => String(watchlistExternalId)}
          renderItem={({ item }) => <WatchlistCard watchlist={item} componentId={componentId} />}
          numColumns={isTablet ? 3 : 1}
          isFetching={isFetching}
          onRefresh={fetch}
          canFetchMore={pagingInfo.moreDataAvailable && !isFetchingNext}
          hasNextPageFailed={hasNextPageFailed}
          onEndReached={() =>
            dispatch(WatchlistActions.fetchNextRequest({ lastSeen: pagingInfo.lastSeen }))
          }
          // The footer has the spinner, which shows only while a page is loading.
          InfiniteLoader={<View />}
          ListFooterComponent={<View style={styles.footer}>{isFetchingNext && <Loader />}</View>}
          contentContainerStyle={{
            paddingTop:
              StyleMetrics.TOP_BAR_DRAW_BEHIND_OFFSET + topInset.padding - StyleMetrics.GUTTER,
            paddingHorizontal: StyleMetrics.PADDING,
            paddingBottom: StyleMetrics.PADDING + StyleMetrics.BOTTOM_SPACE_HEIGHT,
          }}
        />
      </FadeAnimation>
    </ContentLoader>
  );
}

export const WatchlistCollection = withScreenWrapper(WatchlistsScreen);

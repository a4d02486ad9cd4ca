import { type ComponentProps, type ReactElement, useCallback, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type ContentBucket, type ContentItem, getContentKey, isBucket } from '@/api/contentModel';
import { SECTION_DEFAULTS } from '@/api/pageSizes';
import { useItemBoundaries } from '@/components/hooks/useItemBoundaries';
import { useKeyExtractor } from '@/components/hooks/useKeyExtractor';
import { useOnMount } from '@/components/hooks/useOnMount';
import { EnhancedFlatList } from '@/components/shell/EnhancedFlatList';
import type { NoResultsProps } from '@/components/shell/NoResults';
import { ContentAnimation } from '@/components/ui/ContentAnimation';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { TestIDs } from '@/config/testIDs';
import { trackCarouselPagination } from '@/navigation';
import { isTablet } from '@/services/utilities';
import type { VideoContext } from '../Card';
import { GRID_COLUMNS } from '../Card';
import { ContentCard } from './ContentCard';
import { getTopInset } from './topInset';

interface ItemInfo {
  item: ContentItem;
  index: number;
}

type ListProps = ComponentProps<typeof EnhancedFlatList<ContentItem>>;
type PassedToList = Pick<
  ListProps,
  | 'EmptyListComponent'
  | 'ListFooterComponent'
  | 'ListHeaderComponent'
  | 'isInPane'
  | 'keyboardDismissMode'
  | 'removeClippedSubviews'
  | 'scrollEnabled'
>;

export interface SectionListPureProps extends VideoContext, PassedToList {
  /** Only the first one is shown. */
  buckets: (Pick<ContentBucket, 'contentList'> & Partial<ContentBucket>)[];
  /** Called on mount and on pull-to-refresh. */
  fetch?: () => void;
  fetchNext?: (bucketId?: string) => void;
  isFetching?: boolean;
  enableRefresh?: boolean;
  noResults?: NoResultsProps;
  /** Replaces the default card. */
  renderItem?: (info: ItemInfo) => ReactElement | null;
  containerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: ViewStyle;
  /** The content starts below a transparent top bar. */
  drawBehindTopBar?: boolean;
  shouldFetchMore?: boolean;
  /** Three columns on tablets. */
  shouldSupportMultiRows?: boolean;
}

const NO_ITEMS: ContentItem[] = [];

/** One bucket as a grid of cards. */
export function SectionListPure({
  buckets: [bucket],
  componentId,
  adConfig,
  relatedVideoPayload,
  playlistId,
  seasonId,
  watchlistId,
  watchlistOwnerId,
  fetch,
  fetchNext,
  isFetching,
  enableRefresh = false,
  renderItem,
  containerStyle,
  contentContainerStyle,
  drawBehindTopBar = true,
  shouldFetchMore = true,
  shouldSupportMultiRows = true,
  ...passedToList
}: SectionListPureProps) {
  const bucketId = bucket?.bucketId;
  const rowTypeData = bucket?.rowTypeData;
  const isPaged = bucket !== undefined && isBucket(bucket);
  const related = useMemo(
    () => relatedVideoPayload ?? { type: 'BUCKET', id: bucketId ?? '' },
    [relatedVideoPayload, bucketId],
  );

  const [items, withBoundary] = useItemBoundaries(bucket?.contentList ?? NO_ITEMS, 'Card');
  const keyExtractor = useKeyExtractor(items, getContentKey);
  useOnMount(() => fetch?.());

  const renderAnimatedContentItem = useCallback(
    ({ item, index }: ItemInfo) => (
      <ContentAnimation style={styles.card}>
        <ContentCard
          item={item}
          index={index}
          rowTypeData={rowTypeData}
          componentId={componentId}
          adConfig={adConfig}
          relatedVideoPayload={related}
          playlistId={playlistId}
          seasonId={seasonId}
          watchlistId={watchlistId}
          watchlistOwnerId={watchlistOwnerId}
        />
      </ContentAnimation>
    ),
    [
      rowTypeData,
      componentId,
      adConfig,
      related,
      playlistId,
      seasonId,
      watchlistId,
      watchlistOwnerId,
    ],
  );

  const [topInset] = useState(getTopInset);
  const renderContent = renderItem ?? renderAnimatedContentItem;
  const renderCell = useCallback(
    (info: ItemInfo) => withBoundary(info.item, renderContent(info)),
    [withBoundary, renderContent],
  );

  function fetchNextContent() {
    if (!isPaged || !fetchNext) return;
    trackCarouselPagination({
      bucketId,
      lastSeen: bucket.paging?.lastSeen?.toString(),
      resultPerPage: SECTION_DEFAULTS.grid.resultPerPage,
    });
    fetchNext(bucketId);
  }

  return (
    <View style={[styles.container, containerStyle]}>
      <EnhancedFlatList
        {...passedToList}
        {...(drawBehindTopBar && topInset.list)}
        data={items}
        keyExtractor={keyExtractor}
        numColumns={shouldSupportMultiRows ? GRID_COLUMNS : 1}
        renderItem={renderCell}
        canFetchMore={shouldFetchMore && isPaged && bucket.paging?.moreDataAvailable === true}
        isFetchingNext={bucket?.isFetchingNext}
        hasNextPageFailed={bucket?.hasNextPageFailed}
        onEndReached={fetchNextContent}
        onRefresh={enableRefresh ? fetch : undefined}
        enableRefresh={enableRefresh}
        isFetching={isFetching}
        testID={TestIDs.SCROLLABLE_LIST}
        contentContainerStyle={{
          paddingTop:
            StyleMetrics.TOP_BAR_DRAW_BEHIND_OFFSET + (drawBehindTopBar ? topInset.padding : 0),
          ...contentContainerStyle,
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    flex: 1,
    width: '100%',
    alignSelf: 'center',
    paddingHorizontal: isTablet ? StyleMetrics.CONTENT_PADDING : 0,
  },
  card: { alignSelf: 'center' },
});

import { type ComponentProps, type ReactElement, useCallback, useEffect, useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type ContentBucket, type ContentItem, isBucket } from '@/api/contentModel';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { EnhancedFlatList } from '@/components/shell/EnhancedFlatList';
import type { NoResultsProps } from '@/components/shell/NoResults';
import { ContentAnimation } from '@/components/ui/ContentAnimation';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { TestIDs } from '@/config/testIDs';
import { trackCarouselPagination } from '@/navigation';
import { isTablet } from '@/services/utilities';
import type { VideoContext } from '../Card';
import { ContentCard } from './ContentCard';
import { styles } from './styles';
import { topInset } from './topInset';

type ListProps = ComponentProps<typeof EnhancedFlatList<ContentItem>>;
type PassedToList = Pick<
  ListProps,
  | 'EmptyListComponent'
  | 'ItemSeparatorComponent'
  | 'ListHeaderComponent'
  | 'keyboardDismissMode'
  | 'removeClippedSubviews'
  | 'scrollEnabled'
>;

export interface SectionListPureProps extends VideoContext, PassedToList {
  /** Only the first one is shown. */
  buckets: (Pick<ContentBucket, 'contentList'> & Partial<ContentBucket>)[];
  /** Called when the grid is first drawn, and when it is pulled down. */
  fetch?: () => void;
  fetchNext?: (bucketId?: string) => void;
  isFetching?: boolean;
  isFetchingNext?: boolean;
  enableRefresh?: boolean;
  noResults?: NoResultsProps;
  /** In place of the item's card. */
  renderItem?: (info: { item: ContentItem; index: number }) => ReactElement | null;
  containerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: ViewStyle;
  /** The content begins below a transparent top bar. */
  drawBehindTopBar?: boolean;
  shouldFetchMore?: boolean;
  /** Three columns on tablets. */
  shouldSupportMultiRows?: boolean;
}

const NOTHING: ContentItem[] = [];

/** One bucket as a grid of cards. */
export function SectionListPure({
  buckets: [bucket],
  componentId,
  adConfig,
  relatedVideoPayload,
  playlistId,
  seasonId,
  shouldPlayOffline,
  fetch,
  fetchNext,
  isFetching,
  isFetchingNext,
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

  const fetchFirst = useStableCallback(() => fetch?.());
  useEffect(() => void fetchFirst(), [fetchFirst]);

  const renderCard = useCallback(
    ({ item, index }: { item: ContentItem; index: number }) => (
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
          shouldPlayOffline={shouldPlayOffline}
        />
      </ContentAnimation>
    ),
    [rowTypeData, componentId, adConfig, related, playlistId, seasonId, shouldPlayOffline],
  );

  function fetchNextContent() {
    if (!isPaged || !fetchNext || isFetchingNext) return;
    trackCarouselPagination({
      bucketId,
      lastSeen: bucket.paging?.lastSeen?.toString(),
      resultPerPage: StyleMetrics.RESULTS_PER_BUCKET,
    });
    fetchNext(bucketId);
  }

  return (
    <View style={[styles.container, containerStyle]}>
      <EnhancedFlatList
        {...passedToList}
        {...(drawBehindTopBar && topInset.list)}
        data={bucket?.contentList ?? NOTHING}
        keyExtractor={({ id }) => String(id)}
        numColumns={shouldSupportMultiRows && isTablet ? 3 : 1}
        renderItem={renderItem ?? renderCard}
        canFetchMore={shouldFetchMore && isPaged && bucket.paging?.moreDataAvailable === true}
        onEndReached={fetchNextContent}
        onRefresh={enableRefresh ? fetchFirst : undefined}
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

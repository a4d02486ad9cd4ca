import { type ReactElement, type Ref, type RefObject, useCallback, useEffect } from 'react';
import type { ViewStyle } from 'react-native';
import type { ContentBucket } from '@/api/contentModel';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import type { EmbeddedPlayer } from '@/components/player/VideoEmbed';
import { EnhancedFlatList, type ListHandle } from '@/components/shell/EnhancedFlatList';
import type { NoResultsProps } from '@/components/shell/NoResults';
import { TestIDs } from '@/config/testIDs';
import type { AdConfig } from '@/store/video/types';
import { BucketRow } from './BucketRow';

interface Props {
  buckets: ContentBucket[];
  /** Stands above the list and does not scroll. */
  FixedTopComponent?: ReactElement | null;
  ListComponentHeader?: ReactElement | null;
  adConfig?: AdConfig;
  componentId: string;
  /** The section is one programme guide and nothing else: the page pages its channels. */
  isBucketListEPGOnly?: boolean;
  canSectionFetchMore?: boolean;
  canBucketFetchMore?: (bucketId: string) => boolean;
  fetch?: () => void;
  /** The section's next page, or that of one of its buckets. */
  fetchNext?: (page: { bucketId?: string }) => void;
  isFetching?: boolean;
  isFetchingNext?: boolean;
  /** Rows without a title are named after their day. */
  isSchedule?: boolean;
  enableRefresh?: boolean;
  noResults?: NoResultsProps;
  contentContainerStyle?: ViewStyle;
  scrollRef?: Ref<ListHandle>;
  playerRef?: RefObject<EmbeddedPlayer | null>;
  shouldFetchOnMount?: boolean;
}

const getKey = ({ bucketId }: ContentBucket) => bucketId;

/** The rows of a section. */
export function BucketList({
  buckets,
  FixedTopComponent,
  ListComponentHeader,
  adConfig,
  componentId,
  isBucketListEPGOnly = false,
  canSectionFetchMore = false,
  canBucketFetchMore,
  fetch,
  fetchNext,
  isFetching,
  isFetchingNext,
  isSchedule,
  enableRefresh = true,
  noResults,
  contentContainerStyle,
  scrollRef,
  playerRef,
  shouldFetchOnMount = false,
}: Props) {
  const guideId = isBucketListEPGOnly ? buckets[0]?.bucketId : undefined;
  const fetchPage = useStableCallback((bucketId?: string) =>
    fetchNext?.({ bucketId: guideId ?? bucketId }),
  );
  const refresh = useStableCallback(() => fetch?.());

  useEffect(() => {
    if (shouldFetchOnMount) refresh();
  }, [shouldFetchOnMount, refresh]);

  const renderBucket = useCallback(
    ({ item }: { item: ContentBucket }) => (
      <BucketRow
        key={item.bucketId}
        bucket={item}
        adConfig={adConfig}
        componentId={componentId}
        canFetchMore={canBucketFetchMore?.(item.bucketId) ?? false}
        fetchNext={fetchPage}
        isSchedule={isSchedule}
        playerRef={playerRef}
      />
    ),
    [adConfig, componentId, canBucketFetchMore, fetchPage, isSchedule, playerRef],
  );

  const isFetchingPage = guideId === undefined ? isFetchingNext : buckets[0]?.isFetchingNext;
  return (
    <>
      {FixedTopComponent}
      <EnhancedFlatList
        ref={scrollRef}
        data={buckets}
        keyExtractor={getKey}
        // A row that has been seen stays as it is, with the place it was scrolled to.
        getItemType={getKey}
        renderItem={renderBucket}
        ListHeaderComponent={ListComponentHeader}
        alwaysRenderListHeaderComponent
        EmptyListComponent={ListComponentHeader ? null : undefined}
        noResults={noResults}
        canFetchMore={guideId ? canBucketFetchMore?.(guideId) : canSectionFetchMore}
        onEndReached={() => {
          if (!isFetchingPage) fetchPage();
        }}
        onRefresh={enableRefresh ? refresh : undefined}
        enableRefresh={enableRefresh}
        isFetching={isFetching}
        contentContainerStyle={contentContainerStyle}
        scrollEventThrottle={16}
        testID={TestIDs.SCROLLABLE_LIST}
      />
    </>
  );
}

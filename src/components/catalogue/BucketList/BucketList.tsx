import { type ReactElement, type Ref, useCallback, useEffect, useState } from 'react';
import type { ViewStyle } from 'react-native';
import { type ContentBucket, isBucketEPG } from '@/api/contentModel';
import { useItemBoundaries } from '@/components/hooks/useItemBoundaries';
import type { SectionData } from '@/components/hooks/useSection';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { EnhancedFlatList, type ListHandle } from '@/components/shell/EnhancedFlatList';
import type { NoResultsProps } from '@/components/shell/NoResults';
import { ContentAnimation } from '@/components/ui/ContentAnimation';
import { SkipOffscreen } from '@/components/ui/scroll/offscreen';
import { TestIDs } from '@/config/testIDs';
import { queueTask } from '@/platform/tasks';
import { createSignal } from '@/utils/signal';
import { Bucket } from '../Bucket';
import { GuideRow, guideChunk } from './GuideRow';

export interface BucketListOptions {
  enableRefresh?: boolean;
  noResults?: NoResultsProps;
  contentContainerStyle?: ViewStyle;
}

interface Props extends BucketListOptions {
  ref?: Ref<ListHandle>;
  data: SectionData;
  ListComponentHeader?: ReactElement | null;
}

const getKey = ({ bucketId }: ContentBucket) => bucketId;

/** The end of the list loads more rows, or more channels when the section is a single guide. */
function getListPaging({
  buckets,
  canSectionFetchMore,
  isFetchingNext,
  hasNextPageFailed,
}: SectionData) {
  const [first] = buckets;
  const isBucketListEPGOnly = first && buckets.length === 1 && isBucketEPG(first);
  if (isBucketListEPGOnly) {
    const { bucketId, paging, hasNextPageFailed: hasFailed, isFetchingNext: isPending } = first;
    return { bucketId, hasMore: paging?.moreDataAvailable, hasFailed, isPending };
  }
  return { hasMore: canSectionFetchMore, hasFailed: hasNextPageFailed, isPending: isFetchingNext };
}

/** The rows of a section: a programme guide or a row of cards for each bucket. */
export function BucketList({
  ref,
  data,
  ListComponentHeader,
  enableRefresh = true,
  noResults,
  contentContainerStyle,
}: Props) {
  const [renderable, withBoundary] = useItemBoundaries(data.buckets, 'Bucket');
  const { bucketId, hasMore, hasFailed, isPending } = getListPaging(data);
  // Stable, so that it is queued only once and sees the paging state of the moment it runs.
  const fetchNext = useStableCallback(() => {
    if (hasMore && !isPending) data.fetchNext({ bucketId });
  });

  // Otherwise the chunk would be evaluated while the user scrolls to the guide.
  const hasGuide = data.buckets.some(isBucketEPG);
  useEffect(() => {
    if (hasGuide) guideChunk.prefetchWhenIdle();
  }, [hasGuide]);

  const [scrolled] = useState(createSignal<number>);
  const renderBucket = useCallback(
    ({ item, index }: { item: ContentBucket; index: number }) =>
      withBoundary(
        item,
        <SkipOffscreen>
          <ContentAnimation>
            {isBucketEPG(item) ? (
              <GuideRow bucket={item} index={index} listScroll={scrolled.listen} />
            ) : (
              <Bucket bucket={item} defersCells={index > 0} />
            )}
          </ContentAnimation>
        </SkipOffscreen>,
        item.bucketId,
      ),
    [withBoundary, scrolled],
  );

  return (
    <EnhancedFlatList
      ref={ref}
      // A failed row has no height and stays in the list, because anchors scroll to rows by index.
      data={renderable.length > 0 ? data.buckets : renderable}
      keyExtractor={getKey}
      // One item type per row turns recycling off, so that each row keeps its scroll position.
      getItemType={getKey}
      renderItem={renderBucket}
      ListHeaderComponent={ListComponentHeader}
      alwaysRenderListHeaderComponent
      EmptyListComponent={ListComponentHeader ? null : undefined}
      noResults={{ ...noResults, hasFailed: data.hasFailed }}
      canFetchMore={hasMore}
      isFetchingNext={isPending}
      hasNextPageFailed={hasFailed}
      // The request re-renders the list, which would otherwise delay the scroll's frame.
      onEndReached={() => queueTask(fetchNext, 'soon')}
      onScrollBeginDrag={hasMore && hasFailed ? fetchNext : undefined}
      onRefresh={enableRefresh ? data.fetch : undefined}
      enableRefresh={enableRefresh}
      isFetching={data.isFetching}
      contentContainerStyle={contentContainerStyle}
      onScroll={({ nativeEvent }) => scrolled.send(nativeEvent.contentOffset.y)}
      scrollEventThrottle={16}
      testID={TestIDs.SCROLLABLE_LIST}
    />
  );
}

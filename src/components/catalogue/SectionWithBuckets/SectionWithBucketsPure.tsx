import { useEffect, useMemo, useRef } from 'react';
import type { ViewStyle } from 'react-native';
import type { BucketShortcuts } from '@/api/content';
import {
  type ContentBucket,
  type HeroData,
  isBucketEPG,
  type PagingInfo,
} from '@/api/contentModel';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import type { EmbeddedPlayer } from '@/components/player/VideoEmbed';
import type { ListHandle } from '@/components/shell/EnhancedFlatList';
import type { NoResultsProps } from '@/components/shell/NoResults';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import { BucketList } from '../BucketList';
import { BackgroundVideo } from './BackgroundVideo';
import { SectionHeader } from './SectionHeader';
import { useBucketJump } from './useBucketJump';
import { useCategoryJump } from './useCategoryJump';
import { useScrollToTop } from './useScrollToTop';
import { useWidgetFeed } from './useWidgetFeed';

export interface NextPage {
  /** The bucket of which the next page is asked for; the section's without one. */
  bucketId?: string;
  lastSeen?: PagingInfo['lastSeen'];
  rpp?: number;
}

export interface SectionWithBucketsPureProps {
  section: string;
  componentId: string;
  /** The screen's name. */
  componentName?: string;
  /** Of a page that is the root of a tab. */
  tabIndex?: number;
  isSchedule?: boolean;
  showHero?: boolean;
  enableRefresh?: boolean;
  contentContainerStyle?: ViewStyle;
  noResults?: NoResultsProps;
  buckets: ContentBucket[];
  bucketShortcuts?: BucketShortcuts;
  heroes?: HeroData[];
  /** The first channel of the section's guide plays above the list. */
  hasBackgroundVideo?: boolean;
  canSectionFetchMore?: boolean;
  canBucketFetchMore?: (bucketId: string) => boolean;
  isFetching?: boolean;
  isFetchingNext?: boolean;
  fetch: () => void;
  fetchNext: (page: NextPage) => void;
  fetchMoreAnchors?: (lastSeen: PagingInfo['lastSeen']) => void;
}

/** A section as rows of cards, below the shortcuts to them and the heroes. */
export function SectionWithBucketsPure({
  section,
  componentId,
  componentName,
  tabIndex,
  isSchedule = false,
  showHero = true,
  enableRefresh = true,
  contentContainerStyle,
  noResults,
  buckets,
  bucketShortcuts,
  heroes = [],
  hasBackgroundVideo = false,
  canSectionFetchMore,
  canBucketFetchMore,
  isFetching,
  isFetchingNext,
  fetch,
  fetchNext,
  fetchMoreAnchors,
}: SectionWithBucketsPureProps) {
  const refList = useRef<ListHandle>(null);
  const refPlayer = useRef<EmbeddedPlayer>(null);
  const adConfig = useMemo(() => ({ iuLevelFour: section }), [section]);
  const [first] = buckets;

  const fetchFirst = useStableCallback(fetch);
  useEffect(() => void fetchFirst(), [fetchFirst]);

  const scrollToBucketExid = useBucketJump({
    buckets,
    shortcuts: bucketShortcuts?.items,
    fetchNext,
    refList,
  });
  const scrollToEPGCategory = useCategoryJump({ bucket: first, fetchNext, refList });
  useWidgetFeed(isSchedule ? first : undefined);
  useScrollToTop({ tabIndex, componentName, refList });

  const guide = hasBackgroundVideo && isBucketEPG(first) ? first : undefined;
  const hasAnchors = !hasBackgroundVideo && (bucketShortcuts?.items.length ?? 0) > 0;
  const hasHeroes = !hasBackgroundVideo && showHero && heroes.length > 0;
  const hasHeader = hasAnchors || hasHeroes;
  const paddingTop =
    hasHeader || guide ? 0 : getStatusBarHeight() + StyleMetrics.TOP_BAR_HEIGHT + 10;

  return (
    <BucketList
      FixedTopComponent={
        guide ? (
          <BackgroundVideo
            guide={guide}
            componentId={componentId}
            playerRef={refPlayer}
            scrollToCategory={scrollToEPGCategory}
          />
        ) : null
      }
      ListComponentHeader={
        hasHeader ? (
          <SectionHeader
            adConfig={adConfig}
            componentId={componentId}
            shortcuts={hasAnchors ? bucketShortcuts : undefined}
            heroes={hasHeroes ? heroes : undefined}
            isHeroFirst={!bucketShortcuts}
            fetchMoreAnchors={fetchMoreAnchors}
            scrollToBucket={scrollToBucketExid}
          />
        ) : null
      }
      adConfig={adConfig}
      buckets={buckets}
      canBucketFetchMore={canBucketFetchMore}
      canSectionFetchMore={canSectionFetchMore}
      componentId={componentId}
      contentContainerStyle={{ paddingTop, ...contentContainerStyle }}
      enableRefresh={enableRefresh}
      fetch={fetch}
      fetchNext={fetchNext}
      isBucketListEPGOnly={buckets.length === 1 && isBucketEPG(first)}
      isFetching={isFetching}
      isFetchingNext={isFetchingNext}
      isSchedule={isSchedule}
      noResults={noResults}
      playerRef={refPlayer}
      scrollRef={refList}
    />
  );
}

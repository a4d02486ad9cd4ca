/*
 * Renders a section as a list of buckets, with a background video or a header of anchors and
 * heroes above it. The data prop brings both the content and the callbacks that load it: the page
 * calls data.fetch on mount, and hands fetchNext to the anchor jump and to the SectionProvider
 * context. getTopContent picks what stands on top, and that choice also sets the top padding of
 * the list.
 */
import { isBucketEPG } from '@/api/contentModel';
import { SectionProvider } from '@/components/contexts/SectionContext';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useScrollToTop } from '@/components/hooks/useScrollToTop';
import type { SectionData } from '@/components/hooks/useSection';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import { BucketList, type BucketListOptions } from '../BucketList';
import { BackgroundVideo } from './BackgroundVideo';
import { SectionHeader } from './SectionHeader';
import { TopBoundary } from './TopBoundary';
import { useBucketJump } from './useBucketJump';
import { useWidgetFeed } from './useWidgetFeed';

export interface SectionPageProps extends BucketListOptions {
  section: string;
  componentId: string;
  /** The name of the screen. */
  componentName?: string;
  /** Set when the page is the root of a tab. */
  tabIndex?: number;
  isSchedule?: boolean;
  showHero?: boolean;
}

/** Above its rows, a page has either a background video or a header of anchors and heroes. */
function getTopContent(data: SectionData, showHero: boolean) {
  const [first] = data.buckets;
  // A background video rules out heroes and anchors, even if the section has them. If the first
  // bucket is no guide, nothing stands above the list and it gets the normal padding.
  if (data.hasBackgroundVideo) return { guide: isBucketEPG(first) ? first : undefined };
  const heroes = showHero && data.heroes?.length ? data.heroes : undefined;
  return { heroes, hasHeader: Boolean(heroes || data.bucketShortcuts?.items.length) };
}

/** The section page without its connection to the store. */
export function SectionWithBucketsPure({
  data,
  section,
  componentId,
  componentName,
  tabIndex,
  isSchedule,
  showHero = true,
  contentContainerStyle,
  ...options
}: SectionPageProps & { data: SectionData }) {
  const { buckets, bucketShortcuts, isFetching, isFetchingNext, fetchNext } = data;
  const listRef = useScrollToTop({ tabIndex, componentName });
  const shortcuts = bucketShortcuts?.items;
  const scrollToBucket = useBucketJump({
    componentId,
    buckets,
    shortcuts,
    // The section ignores a request for a further page until its first page has arrived.
    isFetchingNext: isFetching || isFetchingNext,
    fetchNext,
    listRef,
  });
  useOnMount(data.fetch);
  // Hooks must run on every render, so a page that is no schedule passes undefined instead of
  // skipping the call.
  useWidgetFeed(isSchedule ? buckets[0] : undefined);

  const { guide, heroes, hasHeader } = getTopContent(data, showHero);
  // A header or video starts at the very top of the screen. Without them the first row must clear
  // both bars: a status bar of 24 and a top bar of 56 would give 24 + 56 + 10 = 90. A paddingTop
  // in contentContainerStyle overrides this value.
  const paddingTop =
    hasHeader || guide ? 0 : getStatusBarHeight() + StyleMetrics.TOP_BAR_HEIGHT + 10;

  return (
    <SectionProvider
      section={section}
      componentId={componentId}
      isSchedule={isSchedule}
      fetchNext={fetchNext}
    >
      {guide && (
        <TopBoundary name="BackgroundVideo" resetKey={guide}>
          <BackgroundVideo guide={guide} listRef={listRef} />
        </TopBoundary>
      )}
      <BucketList
        {...options}
        ref={listRef}
        data={data}
        contentContainerStyle={{ paddingTop, ...contentContainerStyle }}
        ListComponentHeader={
          hasHeader ? (
            <SectionHeader
              shortcuts={bucketShortcuts}
              heroes={heroes}
              fetchMoreAnchors={data.fetchMoreAnchors}
              scrollToBucket={scrollToBucket}
            />
          ) : null
        }
      />
    </SectionProvider>
  );
}

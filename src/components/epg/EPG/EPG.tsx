/*
 * Puts the guide together: loading and empty states, then a title or a day selector, then either
 * the now-and-next list or the grid. `useGuideNavigation` is the hub: the timeline reports the
 * user's scrolls to it, and the selector, the sidebar's now button, the retry and the owner's
 * `refresh` use what it returns. It also hands out the refs of the selector and the timeline, so
 * both have to receive theirs.
 */
import { type Ref, useImperativeHandle, useMemo, useRef } from 'react';
import { View } from 'react-native';
import { BucketType } from '@/api/contentModel';
import { useTitleScale } from '@/components/catalogue/Card';
import { useRealm } from '@/components/contexts/RealmContext';
import { useVerticalMouseDrag } from '@/components/hooks/useMouseDrag';
import { ContentLoader } from '@/components/shell/ContentLoader';
import { Button } from '@/components/ui/Button';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';
import { EPGNowAndNext } from '../EPGNowAndNext';
import { EPGOfflineCards } from '../EPGOfflineCards';
import { EPGSidebar } from '../EPGSidebar';
import { EPGTimeSelector } from '../EPGTimeSelector';
import { getCustomisation, layOutRows } from '../layout';
import { EPGTimeline } from './EPGTimeline';
import { buildStyles } from './styles';
import type { EPGProps } from './types';
import { useGuideNavigation } from './useGuideNavigation';
import { useNearRows } from './useNearRows';

export interface EPGHandle {
  /** Requests the day in view again and scrolls back to now. */
  refresh: () => void;
}

/** The programme guide. It scrolls through time itself; its owner scrolls it vertically. */
export function EPG({ ref, ...props }: EPGProps & { ref?: Ref<EPGHandle> }) {
  const { channels, isFetching = false, isBucketEPG, bucketTitle } = props;
  const styles = buildStyles(useRealm().theme);
  const fontSize = StyleMetrics.FONT_SIZE_TITLE * useTitleScale();
  // Called here and not in `Grid`, so that days can be requested and retried before there are any
  // channels.
  const guide = useGuideNavigation(props);
  const { refresh, times } = guide;
  // The owner gets `refresh` and nothing else of the navigation.
  useImperativeHandle(ref, () => ({ refresh }), [refresh]);

  return (
    <View style={isFetching && styles.loading}>
      <ContentLoader
        data={channels}
        isLoading={isFetching}
        noResults={{
          title: 'noEPGAvailable',
          description: 'noEPGErrorDescription',
          icon: 'epg',
          hasFailed: props.hasFailed,
          action: guide.retry,
          style: styles.empty,
        }}
      >
        {isBucketEPG && !!bucketTitle && (
          <VLKText accessibilityRole="header" style={[styles.title, { fontSize }]}>
            {bucketTitle.toUpperCase()}
          </VLKText>
        )}
        {!isBucketEPG && getCustomisation().showTimeSelector && (
          <EPGTimeSelector
            ref={guide.selectorRef}
            renderDaysBehind={times.renderDaysBehind}
            renderDaysAhead={times.renderDaysAhead}
            onIndexChange={guide.selectDay}
          />
        )}
        {props.bucketType === BucketType.EPG_NOW_NEXT ? (
          <EPGNowAndNext
            channels={channels}
            componentId={props.componentId}
            fetchNext={props.fetchNext}
            moreDataAvailable={props.moreDataAvailable}
          />
        ) : (
          <Grid {...props} guide={guide} />
        )}
      </ContentLoader>
    </View>
  );
}

/**
 * Lays out the rows once and gives the offline cards, the timeline and the sidebar the same near
 * ones, so the three agree on which channels are drawn and where.
 */
function Grid({ guide, ...props }: EPGProps & { guide: ReturnType<typeof useGuideNavigation> }) {
  const { categories, channels } = props;
  const styles = buildStyles(useRealm().theme);
  const customisation = getCustomisation();
  // Rows in a bucket stay without spacing, whatever the customisation says.
  const withRowSpacing = customisation.withRowSpacing && !props.isBucketEPG;
  // The guide can render again without new channels, for instance when the clock moves on; the
  // memo then keeps `rows` identical for the memoised timeline. This helps only as long as the
  // owner passes the same `categories` and `channels` arrays.
  const layout = useMemo(
    () => layOutRows(categories, channels, withRowSpacing),
    [categories, channels, withRowSpacing],
  );
  // The timeline gets the full list as well, because it draws placeholders for the rows left out
  // here.
  const nearRows = useNearRows(layout, props.verticalScroll);
  // Covers the rows but not the button below them, so a mouse drag is picked up on the grid alone.
  const gridRef = useRef<View>(null);
  useVerticalMouseDrag(gridRef);

  return (
    <>
      <View ref={gridRef}>
        <EPGOfflineCards rows={nearRows} />
        <EPGTimeline
          ref={guide.timelineRef}
          rows={layout.rows}
          nearRows={nearRows}
          height={layout.height}
          times={guide.times}
          maxProgrammeWindow={props.maxProgrammeWindow}
          onProgrammePress={props.onProgrammePress}
          onUserScroll={guide.onUserScroll}
          onUserScrollEnd={guide.onUserScrollEnd}
        />
        <EPGSidebar
          rows={nearRows}
          activeChannelId={props.activeChannelId}
          onChannelPress={props.onChannelPress}
          onChannelLongPress={props.onChannelLongPress}
          scrollToNow={guide.scrollToNow}
          showNowButton={guide.showNowButton}
          withLogoBackground={customisation.withLogoBackground}
        />
      </View>
      {props.moreDataAvailable && (
        <Button
          text={getLabel('loadMore')}
          loading={props.isFetchingNext}
          onPress={props.fetchNext}
          style={styles.loadMore}
          textStyle={styles.loadMoreText}
        />
      )}
    </>
  );
}

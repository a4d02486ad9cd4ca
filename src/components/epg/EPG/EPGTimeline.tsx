/*
 * Scrolls the guide through time and renders the part of it in view. Scrolling has three
 * consumers: the rendered range follows the movement, `edge` waits for its end, and the owner
 * hears of the user's own scrolls. Until the first successful `scrollTo`, `initialPosition` stands
 * in for the real position in the range, the edge and the handle, so they agree before the scroll
 * view has a size.
 */
import { memo, type Ref, startTransition, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { TestIDs } from '@/config/testIDs';
import { clamp } from '@/utils/clamp';
import { EPGLiveIndicator } from '../EPGLiveIndicator';
import { EPGTimebar } from '../EPGTimebar';
import { Fade } from '../Fade';
import {
  type ChannelRow,
  EPG_PROGRAMME_SPACING,
  EPG_TIMESLOT_WIDTH,
  type EPGTimes,
  getCustomisation,
} from '../layout';
import { useHorizontalScroll } from '../useHorizontalScroll';
import { EPGRow } from './EPGRow';
import { getNowOffset, getNowPosition, getSlotCount } from './geometry';
import { buildStyles } from './styles';
import type { EPGProps } from './types';
import { useRenderedRange } from './useRenderedRange';

export interface TimelineHandle {
  scrollTo: (x: number) => void;
  getPosition: () => number;
}

interface Props extends Pick<EPGProps, 'maxProgrammeWindow' | 'onProgrammePress'> {
  ref: Ref<TimelineHandle>;
  rows: ChannelRow[];
  /** The rows near the viewport; the others are rendered as skeletons. */
  nearRows: ChannelRow[];
  height: number;
  times: EPGTimes;
  onUserScroll: (x: number) => void;
  onUserScrollEnd: (x: number) => void;
}

/**
 * The timebar and the programmes share one scroll view, and the sidebar shares the owner's vertical
 * one with them, so no script has to keep them aligned. Only cells near the viewport are rendered.
 */
export const EPGTimeline = memo(function EPGTimeline({
  ref,
  rows,
  nearRows,
  height,
  times,
  maxProgrammeWindow,
  onProgrammePress,
  onUserScroll,
  onUserScrollEnd,
}: Props) {
  const styles = buildStyles(useRealm().theme);
  const { longLiveIndicator, usePrimaryColorAsLiveIndicator, smallTimebar } = getCustomisation();
  // The guide opens at the current time, and does not move there under the user's finger.
  const [initialPosition] = useState(() => getNowPosition(times));
  // At 0 there is nothing to scroll to, so the timeline counts as positioned from the start.
  const isPositioned = useRef(initialPosition === 0);
  const window = useDimensions();
  // Starts from the initial position, so the first cells rendered are the ones around now and not
  // those at 0.
  const horizontal = useRenderedRange(window.width, initialPosition);
  // Splits the rows below: a key in this set gets an `EPGRow`, any other a skeleton.
  const nearKeys = new Set(nearRows.map(({ key }) => key));
  // Titles move into view only when a scroll ends, since following it costs a layer per cell.
  const [edge, setEdge] = useState(initialPosition);

  const { scrollProps, scrollTo, position } = useHorizontalScroll({
    onScroll: horizontal.onScroll,
    // A bounce past the start gives a negative x, which is held at 0. As a transition, the new
    // edge gives way to more urgent updates.
    onScrollEnd: x => startTransition(() => setEdge(Math.max(0, x))),
    onUserScroll,
    onUserScrollEnd,
    onResize() {
      // Tries again at each resize until `scrollTo` returns true; after that, a resize leaves the
      // position alone.
      isPositioned.current ||= scrollTo(initialPosition, false);
    },
  });
  useImperativeHandle(ref, () => ({
    scrollTo,
    // Before the first positioning, the scroll view's own position would be misleading, so callers
    // get the place it is about to go to.
    getPosition: () => (isPositioned.current ? position.current : initialPosition),
  }));

  // Sets the content width, and with it how far the user can scroll.
  const slotCount = getSlotCount(times, maxProgrammeWindow);
  // An x of 2.5 slots gives 3, and one beyond the timeline is held to 0 or `slotCount`.
  const toSlot = (x: number) => clamp(Math.ceil(x / EPG_TIMESLOT_WIDTH), 0, slotCount);

  return (
    <ScrollView
      {...scrollProps}
      nestedScrollEnabled
      directionalLockEnabled
      contentContainerStyle={styles.scrollContent}
      testID={TestIDs.EPG_TIMELINE}
    >
      <View style={{ width: slotCount * EPG_TIMESLOT_WIDTH }}>
        <EPGTimebar
          from={times.from}
          first={toSlot(horizontal.start)}
          end={toSlot(horizontal.end)}
          small={smallTimebar}
        />
        <View style={{ height }}>
          {rows.map(({ key, top }) => !nearKeys.has(key) && <SkeletonRow key={key} top={top} />)}
          {nearRows.map(({ key, channel, category, top }) => (
            <EPGRow
              key={key}
              channel={channel}
              category={category}
              top={top}
              times={times}
              start={horizontal.start}
              end={horizontal.end}
              edge={edge}
              onProgrammePress={onProgrammePress}
            />
          ))}
        </View>
        <EPGLiveIndicator
          offset={getNowOffset(times)}
          long={longLiveIndicator}
          usePrimaryColor={usePrimaryColorAsLiveIndicator}
        />
        {!!maxProgrammeWindow && (
          <Fade horizontal opacities={[0, 1, 1, 1, 1]} style={styles.windowFade} />
        )}
      </View>
    </ScrollView>
  );
});

/**
 * Its one prop doesn't depend on the horizontal position, so the memo spares the far rows a render
 * while the user scrolls through time.
 */
const SkeletonRow = memo(function SkeletonRow({ top }: { top: number }) {
  const styles = buildStyles(useRealm().theme);
  return (
    <View style={[styles.skeleton, styles.skeletonRow, { top: top + EPG_PROGRAMME_SPACING }]} />
  );
});

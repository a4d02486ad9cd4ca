import { useEffect, useRef, useState } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useMouseDrag } from '@/components/hooks/useMouseDrag';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { isMotionReduced } from '@/components/ui/animation/reducedMotion';
import { isScrollOffsetFromLeft } from '@/components/ui/scroll/isScrollOffsetFromLeft';
import { clamp } from '@/utils/clamp';

/** Every `x` is the distance from the start of the content, in either layout direction. */
interface Options {
  onScroll?: (x: number) => void;
  onScrollEnd?: (x: number) => void;
  /** Like `onScroll`, but silent while `scrollTo` is moving the content. */
  onUserScroll?: (x: number) => void;
  onUserScrollEnd?: (x: number) => void;
  /** The scroll view has been measured, or its width or its content's width has changed. */
  onResize?: (size: { width: number; contentWidth: number }) => void;
}

/** Browsers have no momentum events, so a scroll also ends after this time without movement. */
const IDLE_MS = 200;
const TOLERANCE = 2;

/** Drives a horizontal `ScrollView` in the same way on every platform and in both directions. */
export function useHorizontalScroll(options: Options) {
  const ref = useRef<ScrollView>(null);
  useMouseDrag(ref);
  const { isRTL } = useLayout();
  const isFlipped = isRTL && isScrollOffsetFromLeft;
  const [size] = useState({ width: 0, contentWidth: 0 });
  const position = useRef(0);
  const target = useRef<number>(undefined);
  const idleTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(idleTimer.current), []);

  const isMeasured = () => size.width > 0 && size.contentWidth > 0;
  const isAt = (x: number) => Math.abs(position.current - x) < TOLERANCE;

  /** Returns false when the scroll view has no layout to scroll in. */
  function scrollTo(x: number, animated = !isMotionReduced()) {
    if (!isMeasured()) return false;
    const range = Math.max(0, size.contentWidth - size.width);
    const distance = clamp(x, 0, range);
    target.current = isAt(distance) ? undefined : distance;
    // If the previous scroll ended now, short of the new target, it would count as the user's.
    if (target.current !== undefined) clearTimeout(idleTimer.current);
    const offset = isFlipped ? range - distance : isRTL ? -distance : distance;
    ref.current?.scrollTo({ x: offset, animated });
    return true;
  }

  // A timer calls this, and the options may have changed since the last scroll event.
  const endScroll = useStableCallback((hasStalled = false) => {
    clearTimeout(idleTimer.current);
    const isShort = target.current !== undefined && !isAt(target.current);
    // A busy browser can pause a scroll on its way to the target.
    if (isShort && !hasStalled) {
      idleTimer.current = setTimeout(endScroll, IDLE_MS, true);
      return;
    }
    const wasByUser = isShort || target.current === undefined;
    target.current = undefined;
    options.onScrollEnd?.(position.current);
    if (wasByUser) options.onUserScrollEnd?.(position.current);
  });

  function resize(change: Partial<typeof size>) {
    const { width, contentWidth } = size;
    Object.assign(size, change);
    const hasChanged = width !== size.width || contentWidth !== size.contentWidth;
    if (hasChanged && isMeasured()) options.onResize?.(size);
  }

  const scrollProps = {
    horizontal: true,
    showsHorizontalScrollIndicator: false,
    scrollEventThrottle: 16,
    onLayout: ({ nativeEvent }) => resize({ width: nativeEvent.layout.width }),
    onContentSizeChange: contentWidth => resize({ contentWidth }),
    onScrollBeginDrag() {
      target.current = undefined;
    },
    onScroll({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) {
      const start = isFlipped ? contentSize.width - layoutMeasurement.width : 0;
      const x = isRTL ? start - contentOffset.x : contentOffset.x;
      // Browsers repeat the last event of a scroll.
      if (x === position.current) return;
      position.current = x;
      options.onScroll?.(x);
      if (target.current === undefined) options.onUserScroll?.(x);
      clearTimeout(idleTimer.current);
      idleTimer.current = setTimeout(endScroll, IDLE_MS);
    },
  } satisfies ScrollViewProps;

  return { scrollProps: { ...scrollProps, ref }, scrollTo, position, size };
}

import { useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { nativeDriver } from '@/components/ui/animation/nativeDriver';

export const LOADER_HEIGHT = 80;

/**
 * Tracks the scroll offset, and calls `onEndReached` past half of the scrollable range. It is
 * called again only once the content has grown or `page` has changed, so a failed page is not
 * requested over and over. `page` is any value that changes with each page received.
 */
export function useParallaxScroll(onEndReached?: () => void, page: unknown = onEndReached) {
  const lastTrigger = useRef({ page, height: 0 });
  const checkEnd = useStableCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const isPastHalf = contentOffset.y > 0.5 * (contentSize.height - layoutMeasurement.height);
    const lastHeight = lastTrigger.current.page === page ? lastTrigger.current.height : 0;
    // The loader's own height does not count as growth.
    const hasGrown = contentSize.height - lastHeight > LOADER_HEIGHT;
    if (!onEndReached || !isPastHalf || !hasGrown) return;
    lastTrigger.current = { page, height: contentSize.height };
    onEndReached();
  });

  const [scrollY] = useState(() => new Animated.Value(0));
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
      useNativeDriver: nativeDriver,
      listener: checkEnd,
    }),
  );
  const scrollProps = {
    onScroll,
    scrollEventThrottle: 16,
    showsVerticalScrollIndicator: false,
    contentInsetAdjustmentBehavior: 'never',
  } as const;
  return { scrollY, scrollProps };
}

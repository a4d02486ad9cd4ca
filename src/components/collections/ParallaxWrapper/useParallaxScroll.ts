import { useMemo, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { nativeDriver } from '@/components/ui/animation/nativeDriver';

export const LOADER_HEIGHT = 80;

/**
 * Tracks the scroll offset, and calls `onEndReached` past half of the scrollable range. It is
 * called again only once the content has grown or the callback has changed, so a failed page is not
 * requested over and over.
 */
export function useParallaxScroll(onEndReached?: () => void) {
  const [scrollY] = useState(() => new Animated.Value(0));

  const onScroll = useMemo(() => {
    let triggerHeight = 0;
    const listener = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const isPastHalf = contentOffset.y > 0.5 * (contentSize.height - layoutMeasurement.height);
      // The loader's own height does not count as growth.
      if (!isPastHalf || contentSize.height - triggerHeight <= LOADER_HEIGHT) return;
      triggerHeight = contentSize.height;
      onEndReached?.();
    };
    return Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
      useNativeDriver: nativeDriver,
      listener,
    });
  }, [scrollY, onEndReached]);

  const scrollProps = {
    onScroll,
    scrollEventThrottle: 16,
    showsVerticalScrollIndicator: false,
    contentInsetAdjustmentBehavior: 'never',
  } as const;
  return { scrollY, scrollProps };
}

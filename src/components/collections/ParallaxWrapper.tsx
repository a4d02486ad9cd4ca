import { memo, type ReactElement, type ReactNode, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';
import { images } from '@/assets/images';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { useAnimation } from '@/components/hooks/useAnimation';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { nativeDriver } from '@/components/ui/animation/nativeDriver';
import { Gradient } from '@/components/ui/Gradient';
import { ProgressiveImage } from '@/components/ui/Image';
import { getFadeColors } from '@/components/ui/ImageGradient';
import { NextPageFooter } from '@/components/ui/NextPageFooter';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { getImageHeight } from '@/services/utilities';

interface FrameProps {
  /** The URL of the cover. */
  image?: string;
  /** Replaces the cover image. */
  CoverComponent?: ReactElement;
  children: ReactNode;
}

/** The cover behind a scroll view or a list that uses `useParallaxScroll`. */
export function ParallaxFrame({ children, ...cover }: FrameProps & { scrollY: Animated.Value }) {
  const { background } = useRealm().theme.colors;
  const { animatedValue: opacity } = useAnimation({});
  return (
    <View style={[styles.frame, { backgroundColor: background }]}>
      <Animated.View style={[styles.fill, { opacity }]}>
        <Cover {...cover} />
        {children}
      </Animated.View>
    </View>
  );
}

interface Props extends FrameProps {
  isFetchingNext?: boolean;
  onEndReached?: () => void;
}

/** Scrolls its children over a parallax cover. The children leave the space for the cover. */
export const ParallaxWrapper = memo(function ParallaxWrapper({
  children,
  isFetchingNext = false,
  onEndReached,
  ...cover
}: Props) {
  const { scrollY, scrollProps } = useParallaxScroll(onEndReached);
  return (
    <ParallaxFrame {...cover} scrollY={scrollY}>
      <Animated.ScrollView {...scrollProps}>
        {children}
        <NextPageFooter showsLoader={isFetchingNext} loaderHeight={LOADER_HEIGHT} />
      </Animated.ScrollView>
    </ParallaxFrame>
  );
});

interface CoverProps {
  image?: string;
  CoverComponent?: ReactElement;
  scrollY: Animated.Value;
}

/** Grows on a pull-down, and moves up and fades out as the content scrolls over it. */
const Cover = memo(function Cover({ image = '', CoverComponent, scrollY }: CoverProps) {
  const { background } = useRealm().theme.colors;
  const { width } = useDimensions();
  const { DEVICE_HEIGHT, PARALLAX_CONTENT_START_HEIGHT, PARALLAX_IMAGE_HEIGHT } = StyleMetrics;

  const translateY = scrollY.interpolate({
    inputRange: [0, DEVICE_HEIGHT],
    outputRange: [0, -PARALLAX_CONTENT_START_HEIGHT],
    // The cover is invisible by then, so further updates would be wasted.
    extrapolate: 'clamp',
  });
  const scale = scrollY.interpolate({
    inputRange: [-0.2 * DEVICE_HEIGHT, 0],
    outputRange: [1.2, 1],
    extrapolateRight: 'clamp',
  });
  const opacity = scrollY.interpolate({
    inputRange: [0, DEVICE_HEIGHT / 2],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });

  return (
    <Animated.View
      aria-hidden
      style={[
        styles.cover,
        { height: PARALLAX_IMAGE_HEIGHT, opacity, transform: [{ translateY }, { scale }] },
      ]}
    >
      {CoverComponent ?? (
        <ProgressiveImage
          source={{ uri: image }}
          placeholder={images.playlistPlaceholder}
          width={width}
          height={getImageHeight(width)}
          resizeMode="cover"
          style={styles.image}
        />
      )}
      <Gradient colors={getFadeColors(background)} />
    </Animated.View>
  );
});

export const LOADER_HEIGHT = 80;

/**
 * Tracks the scroll offset, and calls `onEndReached` past half of the scrollable range. It is
 * called again only once the content has grown or `page` has changed, so a failed page is not
 * requested over and over. `page` is any value that changes with each page and each refresh.
 */
export function useParallaxScroll(onEndReached?: () => void, page?: unknown) {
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

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  fill: { flex: 1 },
  cover: { position: 'absolute', top: 0, width: '100%', alignItems: 'center' },
  image: { width: '100%', height: '100%' },
});

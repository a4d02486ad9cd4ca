import { memo, type ReactElement, type ReactNode } from 'react';
import { Animated, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { useAnimation } from '@/components/hooks/useAnimation';
import { NextPageFooter } from '@/components/ui/NextPageFooter';
import { Cover } from './Cover';
import { styles } from './styles';
import { LOADER_HEIGHT, useParallaxScroll } from './useParallaxScroll';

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

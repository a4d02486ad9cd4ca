/*
 * Pages through heroes in a horizontal Animated.ScrollView and drives the slide indicator from the
 * scroll position. The native offset feeds an Animated.Value, which is turned into the distance
 * from the first page, so the indicator need not know the reading direction.
 */
import { type ReactElement, useDeferredValue, useRef, useState } from 'react';
import { Animated, type ScrollView, View } from 'react-native';
import type { HeroData } from '@/api/contentModel';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useMouseDrag } from '@/components/hooks/useMouseDrag';
import { nativeDriver } from '@/components/ui/animation/nativeDriver';
import { isScrollOffsetFromLeft } from '@/components/ui/scroll/isScrollOffsetFromLeft';
import { withInlineText } from './layout';
import { SlideIndicator } from './SlideIndicator';
import { styles } from './styles';

interface Props {
  heroes: readonly HeroData[];
  width: number;
  /**
   * Must return an element that carries the given key, as its result goes straight into the mapped
   * list.
   */
  renderHero: (hero: HeroData, key: string) => ReactElement;
}

/** A horizontal pager with one hero per page and no auto-advance. */
export function HeroPager({ heroes, width, renderHero }: Props) {
  const scroller = useRef<ScrollView>(null);
  useMouseDrag(scroller);
  const { isRTL } = useLayout();
  // The distance from the first page to the last: three heroes at a width of 400 give 800.
  const length = (heroes.length - 1) * width;
  // In a right-to-left layout whose offsets count from the left, the first page sits at the far
  // end, so scrolling starts at the full length.
  const start = isRTL && isScrollOffsetFromLeft ? length : 0;
  const [offset] = useState(() => new Animated.Value(start));
  // Maps the offset to its distance from the start, in either direction. With a length of 800, an
  // offset of 400 gives 400 whether the start is 0 or 800, and so does -400 from a start of 0.
  const scrollX = offset.interpolate({
    inputRange: [start - length, start, start + length],
    outputRange: [length, 0, length],
  });

  // Off-screen heroes render in a deferred pass, so that the first one appears sooner.
  const rendersAll = useDeferredValue(true, false);

  return (
    <>
      <Animated.ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        decelerationRate="fast"
        directionalLockEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={!withInlineText && styles.indicatorSpace}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
          useNativeDriver: nativeDriver,
        })}
      >
        {heroes.map((hero, index) => {
          // The prefixes keep an index from clashing with an id, such as index_1 and hero_1. Until
          // a later hero renders, an empty View of the same width holds its page, so the content
          // length stays the same.
          const key = hero.heroId === undefined ? `index_${index}` : `hero_${hero.heroId}`;
          return index === 0 || rendersAll ? (
            renderHero(hero, key)
          ) : (
            <View key={key} style={{ width }} />
          );
        })}
      </Animated.ScrollView>
      <SlideIndicator dataLength={heroes.length} scrollX={scrollX} />
    </>
  );
}

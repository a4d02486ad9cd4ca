import { type ReactElement, useDeferredValue, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { useMouseDrag } from '@/components/hooks/useMouseDrag';
import { Loader } from '../Loader';
import { placeCells } from './placeCells';
import { styles } from './styles';
import { useEndReached } from './useEndReached';
import { useUnlessEqual } from './useUnlessEqual';

interface Props<Item> {
  data: readonly Item[];
  renderItem: (item: Item) => ReactElement;
  /** Of every cell, for the life of the list. */
  width: number;
  height: number;
  /** So many cells stand above each other, in the order of the items. */
  lines?: number;
  /** Scrolling is counted from the left, although the first item is at the right. */
  isRTL?: boolean;
  hasMoreResults?: boolean;
  onEndReached?: () => void;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** So far beyond both edges of the window there are cells. */
const DRAW_DISTANCE = 250;

/**
 * A row of cells that scrolls sideways. All cells have one size, so their places are counted and
 * never measured, and the few that are drawn move on to the items that come into sight.
 */
export function RecyclingList<Item>({
  data,
  renderItem,
  width,
  height,
  lines = 1,
  isRTL = false,
  hasMoreResults = false,
  onEndReached,
  style,
  contentContainerStyle,
}: Props<Item>) {
  const scroller = useRef<ScrollView>(null);
  useMouseDrag(scroller);
  const items = useUnlessEqual(data);
  const [cell] = useState({ width, height });
  const [firstInSight, setFirstInSight] = useState(0);

  const { width: windowWidth } = useDimensions();
  const columnCount = Math.ceil(items.length / lines);
  // What is in sight comes first, and the rest when there is time.
  const beyond = useDeferredValue(2 * DRAW_DISTANCE + cell.width, 0);
  const drawnCount = Math.ceil((windowWidth + beyond) / cell.width);
  const first = Math.max(0, Math.min(firstInSight, columnCount - drawnCount));
  const cells = placeCells(items, { lines, first, drawnCount });

  const length = columnCount * cell.width;
  const checkEnd = useEndReached({ length, windowWidth, hasMoreResults, onEndReached });

  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const start = isRTL ? contentSize.width - layoutMeasurement.width : 0;
    const distance = Math.abs(contentOffset.x - start);
    setFirstInSight(Math.max(0, Math.floor((distance - DRAW_DISTANCE) / cell.width)));
    checkEnd(distance);
  }

  return (
    <ScrollView
      ref={scroller}
      horizontal
      directionalLockEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={handleScroll}
      style={style}
      contentContainerStyle={contentContainerStyle}
    >
      <View style={{ width: length, height: lines * cell.height }}>
        {cells.map(({ item, slot, column, line }) => (
          <View
            key={slot}
            style={[styles.cell, cell, { start: column * cell.width, top: line * cell.height }]}
          >
            {renderItem(item)}
          </View>
        ))}
      </View>
      {hasMoreResults && (
        <View style={styles.nextPage}>
          <Loader />
        </View>
      )}
    </ScrollView>
  );
}

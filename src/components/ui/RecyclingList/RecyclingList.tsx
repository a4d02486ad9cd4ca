import isEqual from 'fast-deep-equal';
import { type ReactElement, useRef, useState } from 'react';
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
import { RetryButton } from '../Lazy';
import { Loader } from '../Loader';
import { Cells } from './Cells';
import { styles } from './styles';
import { useEndReached } from './useEndReached';

interface Props<Item> {
  data: readonly Item[];
  renderItem: (item: Item) => ReactElement;
  /** The size of every cell; changes after mount are ignored. */
  width: number;
  height: number;
  /** The number of cells in a column. */
  lines?: number;
  /** The first item is on the right while the scroll offset is measured from the left. */
  isRTL?: boolean;
  /** The cells render after the list has mounted, so that mounting does not block a scroll. */
  defersCells?: boolean;
  hasMoreResults?: boolean;
  /** A page is loading. */
  isFetching?: boolean;
  /** A retry button takes the place of the spinner at the end. */
  hasNextPageFailed?: boolean;
  /** Requests the next page. Called only when there is one and none is loading. */
  onEndReached?: () => void;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** Cells are rendered this far beyond both edges of the window. */
const OVERSCAN_DISTANCE = 250;

/**
 * A horizontal list of equally sized cells. Their positions are computed instead of measured, and
 * the rendered cells are reused for the items that scroll into view.
 */
export function RecyclingList<Item>({
  data,
  renderItem,
  width,
  height,
  lines = 1,
  isRTL = false,
  defersCells = false,
  hasMoreResults = false,
  isFetching = false,
  hasNextPageFailed = false,
  onEndReached,
  style,
  contentContainerStyle,
}: Props<Item>) {
  const scroller = useRef<ScrollView>(null);
  useMouseDrag(scroller);
  const items = useDeepStable(data);
  const [cell] = useState({ width, height });
  const [firstVisible, setFirstVisible] = useState(0);

  const { width: windowWidth } = useDimensions();
  const columnCount = Math.ceil(items.length / lines);
  const visibleCount = Math.ceil(windowWidth / cell.width);
  const renderedCount = Math.ceil((windowWidth + 2 * OVERSCAN_DISTANCE) / cell.width) + 1;
  const first = Math.max(0, Math.min(firstVisible, columnCount - renderedCount));
  // A spinner far outside the window would animate for nothing.
  const isEndRendered = first + renderedCount >= columnCount;

  const length = columnCount * cell.width;
  const canFetchNext = hasMoreResults && !isFetching && !hasNextPageFailed;
  const checkEnd = useEndReached({ length, windowWidth, canFetchNext, onEndReached });

  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const start = isRTL ? contentSize.width - layoutMeasurement.width : 0;
    const distance = Math.abs(contentOffset.x - start);
    setFirstVisible(Math.max(0, Math.floor((distance - OVERSCAN_DISTANCE) / cell.width)));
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
      <View style={[styles.cells, { width: length, height: lines * cell.height }]}>
        <Cells
          {...cell}
          items={items}
          renderItem={renderItem}
          lines={lines}
          first={first}
          renderedCount={renderedCount}
          visibleCount={visibleCount}
          isDeferred={defersCells}
        />
      </View>
      {hasMoreResults && (
        <View style={styles.nextPage}>
          {isEndRendered &&
            (hasNextPageFailed ? <RetryButton onPress={() => onEndReached?.()} /> : <Loader />)}
        </View>
      )}
    </ScrollView>
  );
}

/** Keeps the previous reference while the value is deeply equal to it. */
function useDeepStable<Value>(value: Value) {
  const [kept, setKept] = useState(value);
  if (kept === value || isEqual(kept, value)) return kept;
  setKept(value);
  return value;
}

import { memo, type ReactElement, type Ref } from 'react';
import { View } from 'react-native';
import { useMountedCount } from '@/components/hooks/useMountedCount';
import { layOutSkipped } from '../scroll/offscreen';
import { placeCells } from './placeCells';
import { styles } from './styles';

interface Props<Item> {
  items: readonly Item[];
  renderItem: (item: Item) => ReactElement;
  width: number;
  height: number;
  lines: number;
  /** The first rendered column. */
  first: number;
  renderedCount: number;
  visibleCount: number;
  isDeferred: boolean;
}

/** The rendered cells. A column mounts without re-rendering the others or the scroll view. */
export function Cells<Item>(props: Props<Item>) {
  const { items, renderItem, width, height, lines, first, renderedCount, visibleCount } = props;
  const mountedCount = useMountedCount({
    initial: props.isDeferred ? 0 : visibleCount,
    // Once the row has scrolled, its last rendered columns are in the window too.
    visible: first > 0 ? renderedCount : visibleCount,
    total: Math.min(renderedCount, Math.ceil(items.length / lines)),
  });

  return placeCells(items, { lines, first, renderedCount })
    .slice(0, mountedCount * lines)
    .map(({ item, slot, column, line }) => (
      <Cell
        key={slot}
        item={item}
        renderItem={renderItem}
        width={width}
        height={height}
        start={column * width}
        top={line * height}
        // Several lines take too long to be laid out at once.
        viewRef={lines > 1 ? layOutSkipped : undefined}
      />
    ));
}

interface CellProps<Item> extends Pick<Props<Item>, 'renderItem' | 'width' | 'height'> {
  item: Item;
  start: number;
  top: number;
  viewRef?: Ref<View>;
}

function CellView<Item>({ item, renderItem, viewRef, ...frame }: CellProps<Item>) {
  return (
    <View ref={viewRef} style={[styles.cell, frame]}>
      {renderItem(item)}
    </View>
  );
}

// `memo` drops the type parameter.
const Cell = memo(CellView) as typeof CellView;

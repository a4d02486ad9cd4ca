/*
 * Shows items in a FlashList, with an optional heading row above it that does not scroll along.
 * Each row is drawn by renderRow, directly or through the caller's rowRenderer.
 */
import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { Header } from './Header';
import { Row } from './Row';
import { styles } from './styles';
import type { TableField } from './types';

type RenderRow<Item> = (item: Item, index: number) => ReactElement;

interface Props<Item> {
  items: readonly Item[];
  fields: readonly TableField<Item>[];
  /**
   * Receives renderRow so that it can wrap the standard row; the index has to be passed on for the
   * tint.
   */
  rowRenderer?: (item: Item, renderRow: RenderRow<Item>, index: number) => ReactElement;
  showHeaders?: boolean;
  /** Applies to the rows only. */
  fontSizeMultiplier?: number;
  useAlternateRowColours?: boolean;
}

export function Table<Item>({
  items,
  fields,
  rowRenderer,
  showHeaders,
  fontSizeMultiplier,
  useAlternateRowColours = true,
}: Props<Item>) {
  // Even indexes are tinted, so the first row is. The multiplier reaches the rows here, but not
  // Header.
  const renderRow: RenderRow<Item> = (item, index) => (
    <Row
      item={item}
      fields={fields}
      fontSizeMultiplier={fontSizeMultiplier}
      useAlternateRowColour={useAlternateRowColours && index % 2 === 0}
    />
  );
  return (
    <View style={styles.table}>
      {showHeaders && <Header fields={fields} />}
      <FlashList
        data={items}
        renderItem={({ item, index }) =>
          rowRenderer ? rowRenderer(item, renderRow, index) : renderRow(item, index)
        }
      />
    </View>
  );
}

/*
 * Builds a table for any item type from a list of fields, each of which describes one column.
 * FlashList asks for a row by item and index; the request goes through rowRenderer if there is
 * one, then to Row, which draws one Cell per field. Header walks the same fields, so headings and
 * cells share their order. Both hand custom renderers a renderText function that applies the
 * table's own text style.
 */
import { FlashList } from '@shopify/flash-list';
import { Fragment, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { baseText, getFontStyle } from './text';

type RenderText = (text: ReactNode) => ReactElement;

export interface TableField<Item> {
  /**
   * Names the property to print and is also the React key, so it must be unique among the fields,
   * even where a renderer ignores it.
   */
  key: keyof Item & string;
  label: string;
  /** Renders the whole cell. */
  renderer?: (item: Item, renderText: RenderText) => ReactNode;
  /** Renders the whole header cell. */
  headerRenderer?: (label: string, renderText: RenderText) => ReactNode;
}

type RenderRow<Item> = (item: Item, index: number) => ReactElement;

interface Props<Item> {
  items: readonly Item[];
  fields: readonly TableField<Item>[];
  /**
   * Replaces or wraps the standard row. It should pass its index on to renderRow, which needs it
   * for the tint.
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
  // Tints rows 0, 2, 4 and so on, beginning with the first, unless alternate colours are turned
  // off.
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

interface HeaderProps<Item> {
  fields: readonly TableField<Item>[];
  fontSizeMultiplier?: number;
}

/**
 * Table passes no multiplier here, which is why its headings keep their size when the rows are
 * scaled.
 */
export function Header<Item>({ fields, fontSizeMultiplier }: HeaderProps<Item>) {
  const renderText: RenderText = text => (
    <Text style={[styles.headerText, getFontStyle(FONT_SIZE, { fontSizeMultiplier })]}>{text}</Text>
  );
  return (
    <View style={styles.header}>
      {fields.map(({ key, label, headerRenderer }) => (
        <Fragment key={key}>
          {headerRenderer ? (
            headerRenderer(label, renderText)
          ) : (
            <View style={styles.headerCell}>{renderText(label)}</View>
          )}
        </Fragment>
      ))}
    </View>
  );
}

interface RowProps<Item> {
  item: Item;
  fields: readonly TableField<Item>[];
  useAlternateRowColour?: boolean;
  fontSizeMultiplier?: number;
}

/**
 * The comma in the type parameter list is needed in a .tsx file, where the bare form would be read
 * as a tag. The rest object carries the item and the multiplier to each cell.
 */
export const Row = <Item,>({ fields, useAlternateRowColour = false, ...cell }: RowProps<Item>) => (
  <View style={[styles.row, useAlternateRowColour && styles.tinted]}>
    {fields.map(field => (
      <Cell key={field.key} {...cell} field={field} />
    ))}
  </View>
);

interface CellProps<Item> {
  item: Item;
  field: TableField<Item>;
  fontSizeMultiplier?: number;
}

export function Cell<Item>({ item, field, fontSizeMultiplier }: CellProps<Item>) {
  const renderText: RenderText = text => (
    <Text style={[styles.cellText, getFontStyle(FONT_SIZE, { fontSizeMultiplier })]}>{text}</Text>
  );
  // The result is returned without the standard box, so a renderer has to supply its own flex and
  // maximum width to stay in line with the heading.
  if (field.renderer) return field.renderer(item, renderText);
  // Only null and undefined become an empty cell; 0 prints as "0" and false as "false".
  return <View style={styles.cell}>{renderText(String(item[field.key] ?? ''))}</View>;
}

const FONT_SIZE = 14;

/**
 * Shared by heading and body cells so that the columns line up. The const assertion keeps 'center'
 * a literal type, as the style types require.
 */
const column = { flex: 1, maxWidth: 120, alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The table fills its parent, which must have a height of its own, because FlashList draws only
 * the rows that fit its space.
 */
const styles = StyleSheet.create({
  table: { flex: 1 },
  header: { flexDirection: 'row', marginBottom: 2 },
  headerCell: column,
  headerText: { ...baseText, fontWeight: '700' },
  row: { flexDirection: 'row' },
  tinted: { backgroundColor: 'rgba(255, 255, 255, 0.06)' },
  cell: { ...column, minHeight: 30 },
  cellText: { ...baseText, color: 'rgba(255, 255, 255, 0.75)' },
});

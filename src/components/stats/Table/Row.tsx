/*
 * Draws an item as a row with one Cell per field, tinted on request.
 */
import { View } from 'react-native';
import { Cell } from './Cell';
import { styles } from './styles';
import type { TableField } from './types';

interface Props<Item> {
  item: Item;
  fields: readonly TableField<Item>[];
  useAlternateRowColour?: boolean;
  fontSizeMultiplier?: number;
}

/**
 * Field keys serve as React keys, so they must be unique within a table.
 */
export const Row = <Item,>({ fields, useAlternateRowColour = false, ...cell }: Props<Item>) => (
  <View style={[styles.row, useAlternateRowColour && styles.tinted]}>
    {fields.map(field => (
      <Cell key={field.key} {...cell} field={field} />
    ))}
  </View>
);

/*
 * Draws one field of one item, either through the field's renderer or as text in a standard box.
 */
import { View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { getFontStyle } from '../text';
import { FONT_SIZE, styles } from './styles';
import type { RenderText, TableField } from './types';

interface Props<Item> {
  item: Item;
  field: TableField<Item>;
  fontSizeMultiplier?: number;
}

export function Cell<Item>({ item, field, fontSizeMultiplier }: Props<Item>) {
  const renderText: RenderText = text => (
    <Text style={[styles.cellText, getFontStyle(FONT_SIZE, { fontSizeMultiplier })]}>{text}</Text>
  );
  // A custom renderer replaces the box too, so it must bring its own column layout.
  if (field.renderer) return field.renderer(item, renderText);
  // 0 and false are printed; only null and undefined leave the cell empty.
  return <View style={styles.cell}>{renderText(String(item[field.key] ?? ''))}</View>;
}

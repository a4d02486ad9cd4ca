/*
 * Draws the heading row, one cell per field in the order given.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { getFontStyle } from '../text';
import { FONT_SIZE, styles } from './styles';
import type { RenderText, TableField } from './types';

interface Props<Item> {
  fields: readonly TableField<Item>[];
  fontSizeMultiplier?: number;
}

export function Header<Item>({ fields, fontSizeMultiplier }: Props<Item>) {
  // Given to headerRenderer, so that a custom heading can keep the standard text style.
  const renderText: RenderText = text => (
    <Text style={[styles.headerText, getFontStyle(FONT_SIZE, { fontSizeMultiplier })]}>{text}</Text>
  );
  // The Fragment carries the key, since a custom heading may return any node and has no standard
  // box to hold one.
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

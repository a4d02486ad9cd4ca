/*
 * Sizes and colours of the anchor bar. TILE is exported as well as spread into the tile style, so
 * that list cells and tiles share one size; it and ANCHOR_COLOUR must precede the styles, which
 * read them at load.
 */
import { StyleSheet } from 'react-native';
import { white } from '@/assets/colours';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

export const ANCHOR_COLOUR = white(0.6);

export const TILE = { width: 85, height: 75 };

export const styles = StyleSheet.create({
  content: { paddingHorizontal: StyleMetrics.GUTTER_X_SMALL },
  tile: {
    ...TILE,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: StyleMetrics.GUTTER_SMALL,
    paddingHorizontal: StyleMetrics.GUTTER_XX_SMALL,
    // The scroll view would clip a focus outline outside the tile.
    outlineOffset: -2,
  },
  icon: { width: 22, height: 22 },
  title: {
    maxWidth: '100%',
    color: ANCHOR_COLOUR,
    fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    lineHeight: 1.3 * StyleMetrics.FONT_SIZE_SMALLER,
    textAlign: 'center',
  },
});

/*
 * Styles for a broadcaster's logo or name, with an optional label in front. The container depends
 * on the device: on phones it grows and aligns its content to the bottom, on tablets it is empty.
 * The large and small styles hold just a font size, to be combined with a text style.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isTablet } from '@/services/utilities';

export const styles = StyleSheet.create({
  container: isTablet ? {} : { flexGrow: 1, justifyContent: 'flex-end' },
  featured: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: StyleMetrics.GUTTER_X_SMALL,
    marginBottom: StyleMetrics.GUTTER_SMALL,
  },
  availableOn: { color: StyleMetrics.WHITE_COLOR, fontSize: StyleMetrics.FONT_SIZE_SMALL },
  name: {
    overflow: 'hidden',
    paddingVertical: 2,
    paddingHorizontal: StyleMetrics.GUTTER_X_SMALL,
    borderRadius: 2,
    color: StyleMetrics.WHITE_COLOR,
  },
  notAvailable: { color: StyleMetrics.TEXT_COLOR, textAlign: 'center' },
  large: { fontSize: StyleMetrics.FONT_SIZE_SMALL },
  small: { fontSize: StyleMetrics.FONT_SIZE_SMALLER },
});

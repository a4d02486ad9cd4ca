/*
 * Lays out a padded list with double padding on top, thin translucent separators and, on tablets,
 * a gutter at the end of a row; isTablet is read once, when the module loads.
 */
import { StyleSheet } from 'react-native';
import { white } from '@/assets/colours';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isTablet } from '@/services/utilities';

const { CONTENT_PADDING, GUTTER_SMALL } = StyleMetrics;

export const styles = StyleSheet.create({
  list: {
    paddingTop: 2 * CONTENT_PADDING,
    paddingBottom: CONTENT_PADDING,
    paddingHorizontal: CONTENT_PADDING,
  },
  row: { paddingEnd: isTablet ? StyleMetrics.GUTTER : 0 },
  separator: {
    height: 1,
    marginVertical: GUTTER_SMALL,
    backgroundColor: white(0.15),
  },
});

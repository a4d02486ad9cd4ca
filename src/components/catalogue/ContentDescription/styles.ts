import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isTablet } from '@/services/utilities';

export const styles = StyleSheet.create({
  tagline: { marginBottom: StyleMetrics.GUTTER_SMALL },
  description: {
    color: StyleMetrics.LONG_TEXT_COLOR,
    fontSize: StyleMetrics.FONT_SIZE,
    lineHeight: 1.3 * StyleMetrics.FONT_SIZE,
  },
  // On a tablet, a button as wide as the page would be a bar.
  button: { marginHorizontal: 0, ...(isTablet && { alignSelf: 'flex-start', minWidth: 200 }) },
});

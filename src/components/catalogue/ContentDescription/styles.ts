import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

export const styles = StyleSheet.create({
  tagline: { marginBottom: StyleMetrics.GUTTER_SMALL },
  description: {
    color: StyleMetrics.LONG_TEXT_COLOR,
    fontSize: StyleMetrics.FONT_SIZE,
    lineHeight: 1.3 * StyleMetrics.FONT_SIZE,
  },
  button: { marginHorizontal: 0 },
});

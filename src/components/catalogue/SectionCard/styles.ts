import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

export const styles = StyleSheet.create({
  title: {
    position: 'absolute',
    bottom: StyleMetrics.GUTTER_SMALL,
    left: StyleMetrics.GUTTER_X_SMALL,
    right: StyleMetrics.GUTTER_X_SMALL,
    color: StyleMetrics.WHITE_COLOR,
    fontSize: StyleMetrics.FONT_SIZE_SMALL,
    textAlign: 'center',
  },
});

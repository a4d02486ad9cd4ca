import { StyleSheet } from 'react-native';
import { withOpacity } from '@/assets/colours';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

const TOUCH_MARGIN = 10;

export const styles = StyleSheet.create({
  // Padding instead of `hitSlop`, which browsers ignore.
  touchArea: { padding: TOUCH_MARGIN, margin: -TOUCH_MARGIN },
  circle: { alignItems: 'center', justifyContent: 'center' },
  border: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1.5,
    borderColor: StyleMetrics.GREY_COLOR,
    // Keeps the icon visible on a bright thumbnail.
    backgroundColor: withOpacity(StyleMetrics.BLACK_COLOR, 0.5),
  },
  ring: StyleSheet.absoluteFill,
});

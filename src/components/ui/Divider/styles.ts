import { StyleSheet } from 'react-native';
import { withOpacity } from '@/assets/colours';
import { StyleMetrics } from '../StyleMetrics';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: StyleMetrics.GUTTER_SMALL },
  line: {
    flexGrow: 1,
    width: '100%',
    height: 2,
    // The maximum keeps `flexGrow` from stretching the line in a column.
    maxHeight: 2,
    borderRadius: 1,
    backgroundColor: withOpacity(StyleMetrics.GREY_COLOR, 0.7),
  },
  besideChildren: { flexShrink: 1 },
});

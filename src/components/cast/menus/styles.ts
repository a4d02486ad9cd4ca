/*
 * Styles for a menu panel with a title row and a list of rows, the list capped at half the device
 * height. A row pushes its children to opposite ends, and its title may shrink, so a long title
 * gives way to its neighbour. The sizes are worked out once, when the module loads.
 */
import { StyleSheet } from 'react-native';
import { DEVICE_HEIGHT, DEVICE_WIDTH, StyleMetrics } from '@/components/ui/StyleMetrics';

export const styles = StyleSheet.create({
  panel: {
    minHeight: 300,
    paddingBottom: StyleMetrics.BOTTOM_SPACE_HEIGHT,
    backgroundColor: StyleMetrics.DARK_GREY_COLOR,
    overflow: 'hidden',
  },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    width: DEVICE_WIDTH / 2,
    padding: StyleMetrics.ACTION_SHEET_PADDING,
  },
  back: { marginEnd: StyleMetrics.PADDING / 2 },
  list: { maxHeight: DEVICE_HEIGHT / 2 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: StyleMetrics.ACTION_SHEET_PADDING,
    paddingVertical: StyleMetrics.GUTTER_SMALL,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: 'rgba(255,255,255,0.2)',
  },
  rowTitle: { flexShrink: 1, fontSize: StyleMetrics.FONT_SIZE },
  dimmed: { opacity: 0.6 },
});

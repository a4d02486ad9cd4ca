import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { BOLD } from '@/config/boldWeight';
import { isAndroid, isTablet, setDeviceStyle } from '@/services/utilities';

const { CARD_GAP, CONTENT_PADDING, FONT_SIZE_TITLE, GUTTER, GUTTER_SMALL } = StyleMetrics;

export const styles = StyleSheet.create({
  screen: { flex: 1, ...setDeviceStyle({ iPhoneX: { paddingTop: 15 } }) },
  content: { flex: 1 },
  bar: {
    flexDirection: 'row',
    height: FONT_SIZE_TITLE * (isTablet || isAndroid() ? 2.5 : 2),
    marginTop: isTablet ? GUTTER : 5,
    marginBottom: StyleMetrics.GUTTER_X_SMALL,
    marginHorizontal: isTablet ? CONTENT_PADDING + CARD_GAP : CONTENT_PADDING,
    borderWidth: 1,
    borderColor: StyleMetrics.WHITE_COLOR,
    borderRadius: StyleMetrics.BORDER_RADIUS,
    backgroundColor: StyleMetrics.WHITE_COLOR,
  },
  field: {
    flex: 1,
    minWidth: 0,
    paddingVertical: 0,
    paddingStart: GUTTER_SMALL,
    // The caret shows the focus; an outline would cut the box off from its buttons.
    outlineStyle: 'solid',
    outlineWidth: 0,
    color: StyleMetrics.BLACK_COLOR,
    fontSize: StyleMetrics.FONT_SIZE,
    fontWeight: BOLD,
  },
  fieldAfterButton: { paddingStart: 0 },
  rightToLeft: { textAlign: 'right' },
  button: { width: 44, alignItems: 'center', justifyContent: 'center' },
  results: { paddingTop: 0 },
  // In the middle of the screen, the keyboard would cover it.
  noResults: { justifyContent: 'flex-start', paddingTop: 2 * GUTTER },
  popular: { paddingTop: 10 },
});

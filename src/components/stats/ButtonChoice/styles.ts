/*
 * Holds the button and list styles, and the hit slop that both the button and the list's padding
 * depend on.
 */
import { StyleSheet } from 'react-native';
import { STATS_UI_COLORS } from '../colors';
import { baseText } from '../text';

/**
 * Extends the button's minimum height of 32 to a touch height of 6 + 32 + 6 = 44.
 */
export const HIT_SLOP = { top: 6, bottom: 6 };

export const styles = StyleSheet.create({
  // The padding keeps the clipped list from cutting off the hit slop.
  list: { flexDirection: 'row', gap: 10, paddingVertical: HIT_SLOP.top, overflow: 'hidden' },
  touchable: { flex: 1 },
  button: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: STATS_UI_COLORS.lightGrey,
  },
  selected: { backgroundColor: STATS_UI_COLORS.lightGrey },
  unselected: { opacity: 0.6 },
  label: { ...baseText, textAlign: 'center' },
});

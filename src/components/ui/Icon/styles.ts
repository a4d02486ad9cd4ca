/*
 * Styles for a padded drawing and for a text badge, whose padding derives from its font size so
 * that both scale together.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '../StyleMetrics';

export const styles = StyleSheet.create({
  drawing: { padding: 5 },
  mirrored: { transform: [{ scaleX: -1 }] },
  badge: { borderRadius: 3 },
  live: { backgroundColor: StyleMetrics.ERROR_COLOR },
  text: {
    paddingVertical: StyleMetrics.FONT_SIZE_SMALLER / 3,
    paddingHorizontal: StyleMetrics.FONT_SIZE_SMALLER,
    color: StyleMetrics.WHITE_COLOR,
    fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    textAlign: 'center',
  },
});

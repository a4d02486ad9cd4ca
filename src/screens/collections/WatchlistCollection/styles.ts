import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

const { GUTTER_SMALL, ICON_SIZE } = StyleMetrics;
const DELETE_SIZE = ICON_SIZE + 2 * GUTTER_SMALL;

export const styles = StyleSheet.create({
  fill: { flex: 1 },
  footer: { minHeight: 40 },
  card: {
    width: StyleMetrics.CARD_WIDTH,
    height: StyleMetrics.CARD_HEIGHT,
    alignSelf: 'center',
    marginTop: StyleMetrics.GUTTER,
  },
  // The delete button is outside the clip: in a browser, focusing it would scroll the mosaic.
  clip: {
    flex: 1,
    borderWidth: 1,
    borderRadius: 2 * StyleMetrics.BORDER_RADIUS,
    overflow: 'hidden',
  },
  cardFooter: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    minHeight: DELETE_SIZE,
    justifyContent: 'center',
    paddingVertical: GUTTER_SMALL,
    paddingStart: GUTTER_SMALL,
    paddingEnd: DELETE_SIZE,
  },
  name: { color: StyleMetrics.WHITE_COLOR, fontSize: StyleMetrics.FONT_SIZE },
  delete: { position: 'absolute', bottom: 0, end: 0, padding: GUTTER_SMALL },
});

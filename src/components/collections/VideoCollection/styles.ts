/*
 * Styles for the video list, its rows and the floating delete button. The two list styles differ
 * only in the bottom padding, which has to clear the button while it is shown.
 */
import { StyleSheet } from 'react-native';
import { white } from '@/assets/colours';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

const { BOTTOM_SPACE_HEIGHT, GUTTER_SMALL, PADDING, WHITE_COLOR } = StyleMetrics;

/**
 * The checkbox is centred on the thumbnail, not on the row, whose height changes with the
 * description. With a gutter of 8, an image height of 100 and an icon of 24, `top` is 8 + 38 = 46.
 */
export const styles = StyleSheet.create({
  list: { paddingHorizontal: PADDING, paddingBottom: PADDING + BOTTOM_SPACE_HEIGHT },
  listAboveButton: {
    paddingHorizontal: PADDING,
    paddingBottom: StyleMetrics.GUTTER_BIGGEST + BOTTOM_SPACE_HEIGHT,
  },
  status: { minHeight: 300 },
  title: { marginBottom: GUTTER_SMALL, color: WHITE_COLOR, fontSize: StyleMetrics.FONT_SIZE_TITLE },
  row: { paddingVertical: GUTTER_SMALL },
  // The card is narrower by as much as it slides, so that its end stays on screen.
  shiftedCard: { marginEnd: 2 * PADDING },
  divider: { height: 1, backgroundColor: white(0.15) },
  checkbox: {
    position: 'absolute',
    start: 0,
    top: GUTTER_SMALL + (StyleMetrics.DETAILED_CARD_IMAGE_HEIGHT - StyleMetrics.ICON_SIZE) / 2,
  },
  floating: {
    position: 'absolute',
    bottom: BOTTOM_SPACE_HEIGHT,
    alignSelf: 'center',
    width: '100%',
    maxWidth: StyleMetrics.MAX_TABLET_CONTENT_WIDTH,
    paddingHorizontal: 2 * PADDING,
  },
  floatingButton: { marginHorizontal: 0, borderRadius: 32 },
});

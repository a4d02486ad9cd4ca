/*
 * Holds the styles of a player framed at the top of a page, and of its full-screen form.
 */
import { StyleSheet } from 'react-native';
import { DEVICE_WIDTH, StyleMetrics } from '@/components/ui/StyleMetrics';
import { getImageHeight, isTablet } from '@/services/utilities';

/**
 * On a tablet the player takes half the device's width: 800 gives 400, and the height is derived
 * from that.
 */
const width = isTablet ? DEVICE_WIDTH / 2 : DEVICE_WIDTH;

export const styles = StyleSheet.create({
  frame: { alignItems: 'center', marginTop: StyleMetrics.TOP_BAR_HEIGHT, borderBottomWidth: 2 },
  player: { width, height: getImageHeight(width) },
  poster: { width: '100%', height: '100%', marginTop: 0 },
  // Above the page's rows and the side menu's edge strip.
  fullScreen: {
    ...StyleSheet.absoluteFill,
    zIndex: 1001,
    backgroundColor: StyleMetrics.BLACK_COLOR,
  },
  fill: { flex: 1 },
});

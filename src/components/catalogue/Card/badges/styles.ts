import { StyleSheet } from 'react-native';
import { withOpacity } from '@/assets/colours';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

const { BLACK_COLOR, FONT_SIZE, FONT_SIZE_SMALLER, FONT_SIZE_TITLE, PADDING } = StyleMetrics;

const disc = (diameter: number) => ({
  width: diameter,
  height: diameter,
  borderRadius: diameter / 2,
});

export const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: StyleMetrics.BORDER_RADIUS,
    backgroundColor: withOpacity(BLACK_COLOR, 0.6),
  },
  primary: { top: PADDING / 2, right: PADDING / 2 },
  secondary: { top: PADDING / 2, left: PADDING / 2 },
  halfPrimary: { top: PADDING / 4, right: PADDING / 4 },
  halfSecondary: { top: 1.5 * PADDING, right: PADDING / 4 },
  badgeText: { fontVariant: ['tabular-nums'] },
  live: { backgroundColor: StyleMetrics.ERROR_COLOR },

  audioOnly: { flexDirection: 'row' },
  audioOnlyText: {
    paddingEnd: FONT_SIZE_SMALLER / 2,
    color: StyleMetrics.TEXT_COLOR,
    fontSize: FONT_SIZE_SMALLER,
  },

  track: {
    position: 'absolute',
    zIndex: 1,
    bottom: 0,
    width: '100%',
    height: 2,
    backgroundColor: StyleMetrics.DARK_GREY_COLOR,
  },
  progress: { height: '100%' },

  description: {
    marginBottom: FONT_SIZE,
    color: StyleMetrics.TEXT_COLOR,
    fontSize: FONT_SIZE,
    lineHeight: 1.25 * FONT_SIZE,
  },

  iconInMiddle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  iconInCorner: { position: 'absolute', top: PADDING / 2, left: PADDING / 2 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: withOpacity(BLACK_COLOR, 0.5),
  },
  bigDisc: disc(3 * FONT_SIZE_TITLE),
  smallDisc: disc(2 * FONT_SIZE_SMALLER),
  discIcon: { padding: 0 },
});

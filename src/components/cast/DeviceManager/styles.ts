import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isTablet } from '@/services/utilities';

const { ACTION_SHEET_PADDING, GUTTER, GUTTER_BIG } = StyleMetrics;

export const ARTWORK_SIZE = isTablet ? 320 : 220;

const trailing = { position: 'absolute', top: 0, bottom: 0 } as const;

export const bannerStyles = StyleSheet.create({
  banner: {
    height: StyleMetrics.DEVICES_BANNER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: GUTTER_BIG,
    borderBottomWidth: 0.4,
    borderBottomColor: StyleMetrics.BLACK_COLOR,
  },
  progress: { position: 'absolute', top: 0, start: 0, end: 0, pointerEvents: 'none' },
  arrow: { position: 'absolute', start: GUTTER, pointerEvents: 'none' },
  spinner: { ...trailing, end: GUTTER, width: 20, pointerEvents: 'none' },
  playPause: { ...trailing, end: 0, justifyContent: 'center', paddingHorizontal: GUTTER },
});

export const sheetStyles = StyleSheet.create({
  sheet: {
    padding: ACTION_SHEET_PADDING,
    paddingBottom: Math.max(ACTION_SHEET_PADDING, StyleMetrics.BOTTOM_SPACE_HEIGHT),
    backgroundColor: StyleMetrics.DARK_GREY_COLOR,
  },
  header: { height: 26, alignItems: 'center', justifyContent: 'center', marginBottom: GUTTER_BIG },
  settings: { position: 'absolute', start: 0 },
  artwork: {
    alignSelf: 'center',
    marginBottom: GUTTER,
    borderRadius: StyleMetrics.BORDER_RADIUS * 2,
    overflow: 'hidden',
  },
  buffering: { backgroundColor: 'rgba(0,0,0,0.5)' },
  title: { marginBottom: StyleMetrics.GUTTER_SMALL, textAlign: 'center' },
  controls: { alignItems: 'center', justifyContent: 'space-evenly' },
  control: { padding: StyleMetrics.GUTTER_X_SMALL },
  disconnect: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    marginTop: GUTTER_BIG,
    marginBottom: GUTTER,
  },
  disconnectLabel: {
    marginStart: StyleMetrics.GUTTER_X_SMALL,
    color: StyleMetrics.WHITE_COLOR,
    opacity: 1,
  },
});

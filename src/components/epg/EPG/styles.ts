import { StyleSheet } from 'react-native';
import { mix } from '@/assets/colours';
import { CLIP } from '@/components/ui/clip';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import {
  EPG_CHANNEL_HEIGHT,
  EPG_PROGRAMME_SPACING,
  EPG_PROGRAMME_WINDOW_OVERLAY_OFFSET,
  EPG_PROGRAMME_WINDOW_OVERLAY_WIDTH,
  EPG_SIDEBAR_SEPARATOR_WIDTH,
  EPG_SIDEBAR_WIDTH,
  EPG_TIMEBAR_HEIGHT,
} from '../layout';

const { CONTENT_PADDING } = StyleMetrics;

export const buildStyles = perTheme(({ colors, fonts }) =>
  StyleSheet.create({
    // The loader covers its parent, so it needs a height to show in.
    loading: { flexGrow: 1, minHeight: EPG_TIMEBAR_HEIGHT + EPG_CHANNEL_HEIGHT },
    empty: { justifyContent: 'flex-start', paddingTop: StyleMetrics.GUTTER_BIGGEST },
    title: {
      alignSelf: 'flex-start',
      maxWidth: '100%',
      paddingTop: CONTENT_PADDING,
      paddingBottom: StyleMetrics.GUTTER_X_SMALL,
      paddingHorizontal: CONTENT_PADDING,
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryName,
    },
    scrollContent: {
      paddingStart: EPG_SIDEBAR_WIDTH + EPG_SIDEBAR_SEPARATOR_WIDTH,
      paddingEnd: CONTENT_PADDING,
      // In a browser, a cell that ends after the timeline would extend the scroll range.
      overflow: CLIP,
    },
    row: { position: 'absolute', width: '100%', height: EPG_CHANNEL_HEIGHT },
    // A placeholder for skipped cells, so that a very fast scroll does not reveal "Offline".
    skeleton: {
      position: 'absolute',
      top: EPG_PROGRAMME_SPACING,
      bottom: EPG_PROGRAMME_SPACING,
      backgroundColor: mix(colors.background, StyleMetrics.WHITE_COLOR, 0.15),
    },
    skeletonRow: { width: '100%', height: EPG_CHANNEL_HEIGHT - 2 * EPG_PROGRAMME_SPACING },
    windowFade: {
      end: EPG_PROGRAMME_WINDOW_OVERLAY_OFFSET,
      width: EPG_PROGRAMME_WINDOW_OVERLAY_WIDTH,
    },
    loadMore: { alignSelf: 'center', width: 180, marginTop: StyleMetrics.GUTTER },
    loadMoreText: { fontSize: StyleMetrics.FONT_SIZE_SMALLER },
  }),
);

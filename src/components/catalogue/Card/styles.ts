import { StyleSheet } from 'react-native';
import { withOpacity } from '@/assets/colours';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

const { BLACK_COLOR, BORDER_RADIUS, PADDING } = StyleMetrics;

export const styles = StyleSheet.create({
  touchable: { margin: StyleMetrics.CARD_GAP, borderRadius: BORDER_RADIUS },
  // The badges are not mirrored in right-to-left languages, so this button is not either.
  download: {
    position: 'absolute',
    top: StyleMetrics.CARD_GAP + 10,
    left: StyleMetrics.CARD_GAP + 10,
  },
  besideDownload: { marginLeft: 32 },
  content: { flexDirection: 'row', overflow: 'hidden', borderRadius: BORDER_RADIUS },
  image: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'transparent' },

  metadata: {
    ...StyleSheet.absoluteFill,
    paddingVertical: PADDING / 2,
    paddingHorizontal: PADDING,
  },
  title: {
    position: 'absolute',
    bottom: PADDING / 2,
    left: PADDING / 2,
    right: PADDING / 2,
    backgroundColor: 'transparent',
  },
  titleText: { color: StyleMetrics.WHITE_COLOR },
  inFlow: { position: 'relative', bottom: 0, left: 0, right: 0 },

  whereToWatch: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: PADDING / 2,
    // Dims the image so that the text is readable.
    backgroundColor: withOpacity(BLACK_COLOR, 0.5),
  },
  withinCard: { maxWidth: '100%' },

  playlistTexts: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 125,
    overflow: 'hidden',
    padding: StyleMetrics.GUTTER_SMALL,
    backgroundColor: withOpacity(BLACK_COLOR, 0.4),
  },

  newsTexts: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', padding: PADDING },
  newsDate: { marginTop: StyleMetrics.GUTTER_X_SMALL, color: StyleMetrics.GREY_COLOR },
});

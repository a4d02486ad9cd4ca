import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

const { CARD_GAP, CONTENT_PADDING, GUTTER, GUTTER_SMALL, PADDING } = StyleMetrics;

const title = { paddingHorizontal: CONTENT_PADDING, marginBottom: GUTTER_SMALL - CARD_GAP };

export const styles = StyleSheet.create({
  row: { marginVertical: PADDING / 2 },
  largeRow: { paddingVertical: 2 * PADDING },
  title,
  titleText: { paddingTop: GUTTER, color: StyleMetrics.WHITE_COLOR },
  banner: title,
  // The banner's own padding is subtracted so that its text lines up with the cards.
  inlineBanner: { paddingHorizontal: CONTENT_PADDING - GUTTER_SMALL },
  background: { position: 'absolute', top: 0, start: 0 },
  dimming: StyleSheet.absoluteFill,
  // The card's own margin is subtracted so that it lines up with the title.
  cards: { paddingHorizontal: CONTENT_PADDING - CARD_GAP },
});

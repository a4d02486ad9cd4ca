/*
 * Lays out a card as a row, a rounded thumbnail beside a details column that takes the remaining
 * width, with the description set below by a small gap. Within the column, free height goes
 * between the items, which pushes the first to the top and the last to the bottom.
 */
import { StyleSheet } from 'react-native';
import { white } from '@/assets/colours';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

const { FONT_SIZE, GUTTER_SMALL } = StyleMetrics;

/**
 * The badge stays a circle at any `FONT_SIZE`, because its radius is half its side: a size of 14
 * gives 28 by 28 with a radius of 14.
 */
export const styles = StyleSheet.create({
  card: { width: '100%' },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: GUTTER_SMALL },
  thumbnail: { borderRadius: StyleMetrics.BORDER_RADIUS, overflow: 'hidden' },
  badge: { width: 2 * FONT_SIZE, height: 2 * FONT_SIZE, borderRadius: FONT_SIZE },
  details: { flex: 1, alignSelf: 'stretch', justifyContent: 'space-between' },
  title: { position: 'relative', bottom: 0, left: 0, right: 0 },
  titleText: { fontSize: FONT_SIZE },
  // Large text on a small phone leaves no room for the buttons beside the duration.
  footer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  duration: { paddingHorizontal: 0, color: white(0.7) },
  buttons: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: GUTTER_SMALL,
  },
  arrow: { padding: 8 },
  description: { marginTop: GUTTER_SMALL, marginBottom: 0 },
});

import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

const { BOTTOM_SPACE_HEIGHT, GUTTER } = StyleMetrics;

/** Shared by the two guides that are shown beside the player. */
export const listStyles = StyleSheet.create({
  fill: { flex: 1 },
  list: { flex: 1, minHeight: 200 },
  content: { paddingHorizontal: GUTTER, paddingBottom: GUTTER + BOTTOM_SPACE_HEIGHT },
});

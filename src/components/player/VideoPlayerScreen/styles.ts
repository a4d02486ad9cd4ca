import { StyleSheet } from 'react-native';
import { DEVICE_WIDTH, StyleMetrics } from '@/components/ui/StyleMetrics';

export const styles = StyleSheet.create({
  fill: { flex: 1 },
  // The width is fixed, so that rotating or minimising the player does not lay the cards out again.
  details: { flex: 1, width: DEVICE_WIDTH, marginHorizontal: 'auto', overflow: 'hidden' },
  hidden: { opacity: 0, pointerEvents: 'none' },
  button: { marginTop: StyleMetrics.GUTTER_SMALL, marginBottom: 0 },
});

/*
 * Stacks the tooltip above a dimming backdrop and holds it to the bottom edge of its box.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 10 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  aboveAnchor: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  tooltip: { position: 'absolute', left: 0, bottom: 0 },
});

/*
 * Absolute positions for strips along an image's edges: `side` and `band` fix the thickness, the
 * other styles pick the edge.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '../StyleMetrics';

export const styles = StyleSheet.create({
  side: { position: 'absolute', top: 0, width: StyleMetrics.GRADIENT_WIDTH },
  left: { left: 0 },
  right: { right: 0 },
  band: { position: 'absolute', left: 0, right: 0, height: StyleMetrics.GRADIENT_HEIGHT },
  top: { top: 0 },
  bottom: { bottom: 0 },
});

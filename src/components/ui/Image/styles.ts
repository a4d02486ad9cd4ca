/*
 * Styles that stretch a view over its parent and clip what overflows it.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  frame: { overflow: 'hidden' },
});

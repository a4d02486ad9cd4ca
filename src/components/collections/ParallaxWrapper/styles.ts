/*
 * Takes the cover out of the layout flow and clips it to the frame.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  fill: { flex: 1 },
  cover: { position: 'absolute', top: 0, width: '100%', alignItems: 'center' },
  image: { width: '100%', height: '100%' },
});

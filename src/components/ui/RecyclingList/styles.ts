import { StyleSheet } from 'react-native';
import { skippable } from '../scroll/offscreen';

export const styles = StyleSheet.create({
  cells: skippable,
  cell: { position: 'absolute' },
  // The width is fixed, so that Retry fits where the spinner was and a scroll's end does not move.
  nextPage: { width: 160, justifyContent: 'center', padding: 10 },
});

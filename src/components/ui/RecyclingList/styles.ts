import { StyleSheet } from 'react-native';
import { skipOffscreen } from '../scroll/skipOffscreen';

export const styles = StyleSheet.create({
  cells: skipOffscreen,
  cell: { position: 'absolute' },
  nextPage: { justifyContent: 'center', paddingVertical: 10 },
});

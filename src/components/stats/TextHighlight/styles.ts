/*
 * Lays out one row: a thumbnail cell beside a message that grows into the remaining width.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row' },
  thumbnailCell: { flexBasis: 100, alignItems: 'center', justifyContent: 'center' },
  thumbnail: { width: 107, height: 60 },
  message: { flexGrow: 1, flexBasis: 100, padding: 12 },
});

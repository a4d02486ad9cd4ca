/*
 * Clips the content and fills the axis that is not animated.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  container: { overflow: 'hidden' },
  wide: { height: '100%', marginLeft: -1 },
  high: { width: '100%', marginTop: -1 },
});

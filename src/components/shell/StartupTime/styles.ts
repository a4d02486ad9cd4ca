/*
 * Pins the start-up time to the top right corner.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  box: { position: 'absolute', top: 8, right: 8, backgroundColor: '#FFFFFF' },
});

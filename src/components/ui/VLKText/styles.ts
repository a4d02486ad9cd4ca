/*
 * Sets the writing direction of right-to-left text.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  rightToLeft: { writingDirection: 'rtl' },
});

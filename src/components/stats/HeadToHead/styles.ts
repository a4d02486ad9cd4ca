/*
 * Styles a row of three columns, 10%, 80% and 10% wide, with a hairline below to part it from the
 * next.
 */
import { StyleSheet } from 'react-native';
import { baseText } from '../text';

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: 'rgba(255, 255, 255, 0.25)',
  },
  value: { width: '10%', opacity: 0.6 },
  name: { width: '80%', opacity: 0.6 },
  text: { ...baseText, textAlign: 'center' },
});

/*
 * Styles a row whose negative margins cancel its buttons' outer margins.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '../StyleMetrics';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: -StyleMetrics.PADDING / 2 },
});

/*
 * Holds the table's styles and the base font size that headings and cells scale from.
 */
import { StyleSheet } from 'react-native';
import { baseText } from '../text';

export const FONT_SIZE = 14;

/**
 * Used by both kinds of cell; a change to only one of them would push headings and values out of
 * line.
 */
const column = { flex: 1, maxWidth: 120, alignItems: 'center', justifyContent: 'center' } as const;

export const styles = StyleSheet.create({
  table: { flex: 1 },
  header: { flexDirection: 'row', marginBottom: 2 },
  headerCell: column,
  headerText: { ...baseText, fontWeight: '700' },
  row: { flexDirection: 'row' },
  tinted: { backgroundColor: 'rgba(255, 255, 255, 0.06)' },
  cell: { ...column, minHeight: 30 },
  cellText: { ...baseText, color: 'rgba(255, 255, 255, 0.75)' },
});

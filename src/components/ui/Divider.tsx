import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { withOpacity } from '@/assets/colours';
import { StyleMetrics } from './StyleMetrics';

interface Props {
  /** Rendered between two lines. */
  children?: ReactNode;
  /** The style of the lines. */
  style?: StyleProp<ViewStyle>;
}

export const Divider = ({ children, style }: Props) =>
  children ? (
    <View style={styles.row}>
      <View style={[styles.line, styles.besideChildren, style]} />
      {children}
      <View style={[styles.line, styles.besideChildren, style]} />
    </View>
  ) : (
    <View style={[styles.line, style]} />
  );

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: StyleMetrics.GUTTER_SMALL },
  line: {
    flexGrow: 1,
    width: '100%',
    height: 2,
    // The maximum keeps `flexGrow` from stretching the line in a column.
    maxHeight: 2,
    borderRadius: 1,
    backgroundColor: withOpacity(StyleMetrics.GREY_COLOR, 0.7),
  },
  besideChildren: { flexShrink: 1 },
});

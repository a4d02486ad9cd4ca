/*
 * Draws a horizontal line, or one on either side of `children` when given. Each line is 100% wide,
 * so `besideChildren` lets them shrink to make room.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { styles } from './styles';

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

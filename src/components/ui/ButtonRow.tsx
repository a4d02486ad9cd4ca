import type { ComponentProps, ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { StyleMetrics } from './StyleMetrics';

interface Props {
  style?: ComponentProps<typeof Animated.View>['style'];
  children: ReactNode;
}

/** A row of buttons whose outer edges align with the surrounding content. */
export const ButtonRow = ({ style, children }: Props) => (
  <Animated.View style={[styles.row, style]}>{children}</Animated.View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: -StyleMetrics.PADDING / 2 },
});

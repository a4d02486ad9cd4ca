import type { Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

interface Props extends ViewProps {
  ref?: Ref<View>;
  index: number;
}

/**
 * A grid cell that is placed from the right. The list always sets `left` and relies on the system to
 * swap the sides, but the app's direction follows its own language.
 */
export function MirroredCell({ index, style, ...props }: Props) {
  const { left, ...frame } = StyleSheet.flatten(style);
  return <View {...props} style={[frame, { right: left }]} />;
}

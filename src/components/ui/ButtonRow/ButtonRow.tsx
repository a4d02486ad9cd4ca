import type { ComponentProps, ReactNode } from 'react';
import { Animated } from 'react-native';
import { styles } from './styles';

interface Props {
  style?: ComponentProps<typeof Animated.View>['style'];
  children: ReactNode;
}

/** Buttons side by side, whose outer edges are those of the content. */
export const ButtonRow = ({ style, children }: Props) => (
  <Animated.View style={[styles.row, style]}>{children}</Animated.View>
);

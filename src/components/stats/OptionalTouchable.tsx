import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/ui/Touchable';

interface Props {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A row that is a button only when it has a press handler. */
export const OptionalTouchable = ({ onPress, ...props }: Props) =>
  onPress ? (
    <Touchable {...props} onPress={onPress} accessibilityRole="button" />
  ) : (
    <View {...props} accessible />
  );

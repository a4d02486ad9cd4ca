import type { ReactNode } from 'react';
import { type StyleProp, TouchableHighlight, View, type ViewStyle } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { styles } from './styles';

interface Props {
  /** The parts of the accessibility label; empty ones are left out. */
  label: (string | false | undefined)[];
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
}

/** The pressable container of every card. */
export const CardTouchable = ({ label, onPress, style, testID, children }: Props) => (
  <TouchableHighlight
    activeOpacity={0.9}
    underlayColor={StyleMetrics.WHITE_COLOR}
    onPress={onPress}
    testID={testID}
    accessibilityRole="button"
    accessibilityLabel={label.filter(Boolean).join(', ')}
    style={styles.touchable}
  >
    <View style={[styles.content, style]}>{children}</View>
  </TouchableHighlight>
);

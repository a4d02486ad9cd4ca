/*
 * Renders a single choice as a button that reports its `value` when pressed. It keeps no selected
 * state, so its look changes only when the parent passes a new `isSelected`.
 */
import { View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { Touchable } from '@/components/ui/Touchable';
import { type FontProps, getFontStyle } from '../text';
import { HIT_SLOP, styles } from './styles';

export interface Choice {
  label: string;
  value: string;
}

interface Props extends Choice, FontProps {
  onPress: (value: string) => void;
  /**
   * Sets both the look and the `aria-selected` state, so that what is seen and what is announced
   * agree.
   */
  isSelected?: boolean;
}

export const ButtonChoice = ({ label, value, onPress, isSelected = false, ...font }: Props) => (
  <Touchable
    onPress={() => onPress(value)}
    activeOpacity={0.8}
    hitSlop={HIT_SLOP}
    accessibilityRole="button"
    aria-selected={isSelected}
    style={styles.touchable}
  >
    <View style={[styles.button, isSelected ? styles.selected : styles.unselected]}>
      <Text numberOfLines={1} style={[styles.label, getFontStyle(10, font)]}>
        {label}
      </Text>
    </View>
  </Touchable>
);

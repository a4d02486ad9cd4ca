/*
 * A controlled button: it shows its children with an arrow, opens the options in an action sheet
 * and passes the choice to the caller. It keeps no state, so the caller must pass back the new
 * value and label.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { ActionSheetSelection } from '@/components/shell/ActionSheet';
import { Icon } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { showActionSheet } from '@/navigation';

interface Props {
  options: { label: string; value: string }[];
  value: string;
  /** Receives the value that the user chose. */
  onPress: (value: string) => void;
  /**
   * Colours the arrow as well as the text. A colour in textStyle comes later in the style array
   * and so overrides this one for the text only.
   */
  textColor?: string;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A button that opens its options in the action sheet. */
export function Select({
  options,
  value,
  onPress,
  textColor = StyleMetrics.WHITE_COLOR,
  textStyle,
  containerStyle,
  children,
}: Props) {
  const open = () =>
    showActionSheet(ActionSheetSelection, {
      canDragTopEdge: false,
      options,
      value,
      // Converted so that onPress gets a string whatever type the sheet's option carries.
      onChange: option => onPress(String(option.value)),
    });
  return (
    <Touchable
      onPress={open}
      hitSlop={10}
      accessibilityRole="button"
      style={[styles.button, containerStyle]}
    >
      <VLKText style={[{ color: textColor }, textStyle]}>{children}</VLKText>
      <Icon icon="ArrowDown" fill={textColor} width={14} height={14} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});

import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Icons } from './Icon';
import { Touchable } from './Touchable';

const UNCHECKED_COLOR = '#D8D8D8';

interface IconProps extends ComponentProps<typeof Icons.CheckboxFilled> {
  isChecked: boolean;
}

/** The box alone, for a row that is itself the control. */
export const CheckboxIcon = ({ isChecked, ...drawing }: IconProps) =>
  isChecked ? (
    <Icons.CheckboxFilled {...drawing} />
  ) : (
    <Icons.CheckboxBlank fill={UNCHECKED_COLOR} {...drawing} />
  );

interface Props extends IconProps {
  /** Receives the new state; without it the checkbox is read-only. */
  onPress?: (isChecked: boolean) => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** The accessibility label. */
  label?: string;
}

export function Checkbox({ isChecked, onPress, containerStyle, label, ...drawing }: Props) {
  return (
    <Touchable
      onPress={() => onPress?.(!isChecked)}
      disabled={!onPress}
      hitSlop={10}
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      aria-checked={isChecked}
      style={containerStyle}
    >
      <CheckboxIcon isChecked={isChecked} {...drawing} />
    </Touchable>
  );
}

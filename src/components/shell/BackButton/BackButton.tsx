import type { ComponentProps } from 'react';
import type { StyleProp, TextStyle, TouchableOpacityProps, ViewStyle } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icon, type IconName } from '@/components/ui/Icon';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { NavigationState, NavigationWrapper } from '@/navigation';
import { getLabel, type LanguageAlignment, LanguageAlignments } from '@/services/translations';
import { buildStyles } from './styles';

interface Props {
  icon: IconName;
  iconWidth?: number;
  iconHeight?: number;
  iconStyle?: ComponentProps<typeof Icon>['style'];
  /** The displayed text, not a label key. */
  label?: string;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  hitSlop?: TouchableOpacityProps['hitSlop'];
  /** The side that the button is aligned to. */
  languageAlignment?: LanguageAlignment;
  /** Replaces the default, which pops the current screen. */
  onPress?: () => void;
}

function popScreen() {
  const { componentId } = NavigationState;
  if (componentId) NavigationWrapper.pop(componentId);
}

export function BackButton({
  icon,
  iconWidth,
  iconHeight,
  iconStyle,
  label,
  textStyle,
  style,
  testID,
  hitSlop,
  languageAlignment = LanguageAlignments.LTR,
  onPress = popScreen,
}: Props) {
  const styles = buildStyles(useRealm().theme);
  return (
    <Touchable
      onPress={() => onPress()}
      hitSlop={hitSlop}
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={label ?? getLabel(icon === 'Close' ? 'close' : 'back')}
      style={[styles.row, styles[languageAlignment], style]}
    >
      <Icon icon={icon} width={iconWidth} height={iconHeight} style={iconStyle} />
      {!!label && <VLKText style={[styles.label, textStyle]}>{label}</VLKText>}
    </Touchable>
  );
}

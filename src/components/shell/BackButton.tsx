import type { ComponentProps } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icon, type IconName } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { NavigationState, NavigationWrapper } from '@/navigation';
import type { RealmTheme } from '@/services/realm';
import { getLabel, type LanguageAlignment, LanguageAlignments } from '@/services/translations';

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

const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingBottom: StyleMetrics.PADDING / 2,
    },
    // An auto margin keeps the button on its side in both layout directions.
    left: { marginRight: 'auto' },
    right: { marginLeft: 'auto' },
    label: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
  });

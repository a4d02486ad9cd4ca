import { type ComponentProps, memo, type ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '@/components/ui/Icon';
import { styles } from './styles';

/** What every badge can be given. */
export interface BadgeProps {
  /** On a small card. */
  half?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: ComponentProps<typeof Icon>['style'];
  textStyle?: StyleProp<TextStyle>;
}

interface Props extends BadgeProps {
  /** The name of an icon, or the badge's text. */
  icon: IconName;
  iconFill?: string;
  iconSize?: number;
  /** Stands beside the primary one. */
  secondaryBadge?: boolean;
  children?: ReactNode;
}

const placeOf = (half: boolean, secondary: boolean) => {
  if (half) return secondary ? styles.halfSecondary : styles.halfPrimary;
  return secondary ? styles.secondary : styles.primary;
};

export const CardBadge = memo(function CardBadge({
  icon,
  iconFill,
  iconSize,
  half = false,
  secondaryBadge = false,
  containerStyle,
  iconStyle,
  textStyle,
  children,
}: Props) {
  return (
    <View
      pointerEvents="none"
      style={[styles.badge, placeOf(half, secondaryBadge), containerStyle]}
    >
      <Icon
        icon={icon}
        fill={iconFill}
        width={iconSize}
        height={iconSize}
        style={iconStyle}
        textStyle={[styles.badgeText, textStyle]}
      />
      {children}
    </View>
  );
});

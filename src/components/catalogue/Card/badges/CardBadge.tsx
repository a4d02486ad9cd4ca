import { type ComponentProps, memo, type ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '@/components/ui/Icon';
import { styles } from './styles';

/** The props that all badges accept. */
export interface BadgeProps {
  /** Set on the smaller cards of a double row. */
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
  /** Positions the badge so that it does not cover the primary one. */
  secondaryBadge?: boolean;
  children?: ReactNode;
}

const getPosition = (half: boolean, secondary: boolean) => {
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
      style={[styles.badge, getPosition(half, secondaryBadge), containerStyle]}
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

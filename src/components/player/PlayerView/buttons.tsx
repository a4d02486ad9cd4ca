/*
 * Provides the player's two kinds of button, one with just an icon and one with a text in a pill.
 * Both take their touch size from the same constant, so the area that reacts can be larger than
 * what is drawn.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '@/components/ui/Icon';
import { Touchable } from '@/components/ui/Touchable';
import { colors, TOUCH_TARGET } from './design';
import { PlayerText } from './PlayerText';

interface IconButtonProps {
  icon: IconName;
  /**
   * Read out by screen readers, since the icon itself carries no text.
   */
  label: string | undefined;
  /**
   * Called without the press event, so a handler with optional parameters does not receive it by
   * accident.
   */
  onPress(): void;
  iconSize?: number;
  /**
   * Has no effect while the button is disabled, when the outline colour is used.
   */
  color?: string;
  disabled?: boolean;
  /**
   * Applied last, so it can override the computed width and height.
   */
  style?: StyleProp<ViewStyle>;
  /** Rendered over the icon. */
  children?: ReactNode;
}

export function IconButton({
  icon,
  label,
  onPress,
  iconSize = 24,
  color,
  disabled,
  style,
  children,
}: IconButtonProps) {
  // Leaves at least 8 points around the icon: an icon of 40 needs 56, unless the touch target is
  // larger still.
  const size = Math.max(TOUCH_TARGET, iconSize + 16);
  return (
    <Touchable
      accessibilityRole="button"
      aria-label={label}
      disabled={disabled}
      onPress={() => onPress()}
      style={[styles.iconButton, { width: size, height: size }, style]}
    >
      <Icon
        icon={icon}
        width={iconSize}
        height={iconSize}
        fill={disabled ? colors.outline : color}
      />
      {children}
    </Touchable>
  );
}

interface TextButtonProps {
  label: string | undefined;
  icon?: IconName;
  isPrimary?: boolean;
  disabled?: boolean;
  onPress(): void;
}

export function TextButton({ label, icon, isPrimary, disabled, onPress }: TextButtonProps) {
  // A primary button swaps the colours, with black text on a pill in the text colour.
  const color = isPrimary ? '#000000' : colors.text;
  return (
    <Touchable
      accessibilityRole="button"
      aria-label={label}
      disabled={disabled}
      onPress={() => onPress()}
      style={styles.textButton}
    >
      <View style={[styles.pill, isPrimary && styles.primaryPill]}>
        {icon && <Icon icon={icon} width={16} height={16} fill={color} style={styles.pillIcon} />}
        <PlayerText numberOfLines={1} style={[styles.pillText, { color }]}>
          {label}
        </PlayerText>
      </View>
    </Touchable>
  );
}

/**
 * The pill's radius is half its height of 32, which makes its ends round. It is centred in the
 * taller touch area.
 */
const styles = StyleSheet.create({
  iconButton: { alignItems: 'center', justifyContent: 'center' },
  textButton: { minHeight: TOUCH_TARGET, justifyContent: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 32,
    paddingHorizontal: 14,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.outline,
    backgroundColor: colors.chip,
  },
  primaryPill: { backgroundColor: colors.text, borderColor: colors.text },
  pillIcon: { padding: 0 },
  pillText: { fontSize: 14 },
});

/*
 * Wraps an icon in a touchable that passes a label and toggle states to screen readers. The fill
 * is the theme's primary colour while `selected`, and grey otherwise.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icon, type IconName } from './Icon';
import { StyleMetrics } from './StyleMetrics';
import { Touchable } from './Touchable';

interface Props {
  icon: IconName;
  onPress?: () => void;
  /** Set on a button that toggles. */
  selected?: boolean;
  /** Set on a button that shows and hides content. */
  expanded?: boolean;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** The accessibility label. */
  label?: string;
}

/**
 * `memo` skips renders with shallowly equal props, so a parent that passes a new `onPress` or
 * `style` each time gains nothing from it. At the default size of 24, the slop of 10 on each side
 * widens the touch area to 44.
 */
export const ButtonIcon = memo(function ButtonIcon({
  icon,
  onPress,
  selected,
  expanded,
  width = 24,
  height = 24,
  style,
  testID,
  label = icon,
}: Props) {
  const { theme } = useRealm();
  return (
    <Touchable
      onPress={onPress}
      hitSlop={10}
      style={style}
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-selected={selected}
      aria-expanded={expanded}
    >
      <Icon
        icon={icon}
        fill={selected ? theme.colors.primary : StyleMetrics.GREY_COLOR}
        width={width}
        height={height}
        style={styles.icon}
      />
    </Touchable>
  );
});

const styles = StyleSheet.create({ icon: { padding: 0 } });

/*
 * Provides the three kinds of row that menu pages are built from: a link to another page, a radio
 * option and a switch. They share one row style and a label that takes the free width, which
 * pushes the value, tick or switch to the end. None of them holds state: a press only calls
 * onPress, and the look changes when the caller passes new props.
 */
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/components/ui/Icon';
import { Touchable } from '@/components/ui/Touchable';
import { colors, TOUCH_TARGET } from '../design';
import { usePlayer } from '../PlayerContext';
import { PlayerText } from '../PlayerText';

interface RowProps {
  /**
   * May be undefined, as translated texts can be absent; the row then shows an empty label.
   */
  label: string | undefined;
  onPress(): void;
}

const Label = ({ label }: Pick<RowProps, 'label'>) => (
  <View style={styles.label}>
    <PlayerText numberOfLines={1}>{label}</PlayerText>
  </View>
);

/** Leads to another page, and shows what is chosen there. */
export const LinkRow = ({
  icon,
  label,
  value,
  onPress,
}: RowProps & { icon: IconName; value?: string }) => (
  <Touchable accessibilityRole="button" onPress={onPress} style={styles.row}>
    <Icon icon={icon} width={20} height={20} />
    <Label label={label} />
    <PlayerText variant="caption" numberOfLines={1} style={styles.value}>
      {value}
    </PlayerText>
    <Icon icon="ArrowRight" width={16} height={16} fill={colors.dimText} />
  </Touchable>
);

/**
 * Announced as a radio button, so the options of one choice belong inside a parent with the
 * radiogroup role.
 */
export function OptionRow({ label, isSelected, onPress }: RowProps & { isSelected: boolean }) {
  const { accentColor } = usePlayer().theme.colors;
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.row, isSelected && styles.selected]}
    >
      <Label label={label} />
      {isSelected && <Icon icon="Tick" width={20} height={20} fill={accentColor} />}
    </Touchable>
  );
}

export function SwitchRow({
  icon,
  label,
  isOn,
  onPress,
}: RowProps & { icon: IconName; isOn: boolean }) {
  const { accentColor } = usePlayer().theme.colors;
  // The knob moves by alignment alone. The track is 36 wide with 2 of padding on both sides, which
  // leaves 32 for a knob of 16, so it sits in the start half when off and the end half when on.
  return (
    <Touchable accessibilityRole="switch" aria-checked={isOn} onPress={onPress} style={styles.row}>
      <Icon icon={icon} width={20} height={20} />
      <Label label={label} />
      <View
        style={[styles.switch, isOn && { alignItems: 'flex-end', backgroundColor: accentColor }]}
      >
        <View style={styles.knob} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: TOUCH_TARGET,
    paddingHorizontal: 16,
  },
  selected: { backgroundColor: colors.highlight },
  label: { flex: 1, alignItems: 'flex-start' },
  value: { maxWidth: '40%' },
  switch: { width: 36, padding: 2, borderRadius: 10, backgroundColor: colors.outline },
  knob: { width: 16, height: 16, borderRadius: 8, backgroundColor: colors.text },
});

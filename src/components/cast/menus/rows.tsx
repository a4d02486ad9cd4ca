/*
 * Provides the two kinds of row in the cast menu: one that is ticked when it is the current
 * choice, and one with an arrow that leads to another page. Both clear the button's default
 * hitSlop, which could otherwise reach into neighbouring rows.
 */
import { useRealm } from '@/components/contexts/RealmContext';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { DeviceManagerButton, DeviceManagerIcon, DeviceManagerText } from '../controls';
import { styles } from './styles';

interface RowProps {
  title: string;
  onPress: () => void;
}

/**
 * An inactive row still renders its tick, in a transparent colour, so the title keeps its width
 * and does not shift when the choice changes.
 */
export function TickableRow({ title, isActive, onPress }: RowProps & { isActive: boolean }) {
  const { colors } = useRealm().theme;
  return (
    <DeviceManagerButton
      accessibilityRole="radio"
      aria-checked={isActive}
      hitSlop={undefined}
      onPress={onPress}
      style={styles.row}
    >
      <DeviceManagerText style={[styles.rowTitle, !isActive && styles.dimmed]}>
        {title}
      </DeviceManagerText>
      <DeviceManagerIcon
        name="Tick"
        color={isActive ? colors.primary : 'transparent'}
        size={StyleMetrics.FONT_SIZE_SMALLER}
      />
    </DeviceManagerButton>
  );
}

/**
 * The title is styled like that of an unticked row, since this row has no active state.
 */
export const ArrowRow = ({ title, onPress }: RowProps) => (
  <DeviceManagerButton hitSlop={undefined} onPress={onPress} style={styles.row}>
    <DeviceManagerText style={[styles.rowTitle, styles.dimmed]}>{title}</DeviceManagerText>
    <DeviceManagerIcon
      name="ArrowRight"
      color={StyleMetrics.WHITE_COLOR}
      size={StyleMetrics.FONT_SIZE_SMALLER}
    />
  </DeviceManagerButton>
);

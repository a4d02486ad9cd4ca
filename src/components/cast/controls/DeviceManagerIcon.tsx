/*
 * Draws a square icon in a colour from the caller or the realm's theme, or a spinner in its place
 * while the name is PENDING.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icon, type IconName } from '@/components/ui/Icon';
import { Loader } from '@/components/ui/Loader';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { styles } from './styles';

/**
 * PENDING is caught before Icon is rendered; the other values are passed on to it as icon names.
 */
export const ButtonNames = {
  RETRY: 'Retry',
  PAUSE: 'Pause',
  PLAY: 'Play',
  PENDING: 'Pending',
} as const;

interface Props {
  /** `ButtonNames.PENDING` is a spinner. */
  name: IconName;
  primary?: boolean;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export function DeviceManagerIcon({
  name,
  primary,
  size = StyleMetrics.FONT_SIZE,
  color,
  style,
}: Props) {
  const { colors } = useRealm().theme;
  // Both branches use this box, so a button keeps its size when its icon gives way to the spinner.
  const box = { width: size, height: size };
  if (name === ButtonNames.PENDING) {
    return (
      <View style={[box, style]}>
        <Loader size={size} />
      </View>
    );
  }
  // An explicit color wins over primary, and without either the icon takes the plain text colour.
  const fill = color ?? (primary ? colors.primary : StyleMetrics.TEXT_COLOR);
  return <Icon icon={name} {...box} fill={fill} style={[styles.icon, style]} />;
}

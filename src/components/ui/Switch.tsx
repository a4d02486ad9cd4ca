import { Switch as NativeSwitch, Platform, Pressable, StyleSheet, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { StyleMetrics } from './StyleMetrics';

interface Props {
  id: string;
  value: boolean;
  onChange: (id: string, value: boolean) => void;
  /** The colour of the track while the switch is off. */
  offColor?: string;
  /** The accessibility label. */
  label?: string;
  testID?: string;
}

const { GREY_COLOR, WHITE_COLOR } = StyleMetrics;
// react-native-web takes the colour of the thumb in the on position from a prop of its own.
const THUMB_COLORS = { thumbColor: WHITE_COLOR, activeThumbColor: WHITE_COLOR };

export function Switch({ id, value, onChange, offColor = GREY_COLOR, label, testID }: Props) {
  const { colors } = useRealm().theme;
  const look = { ...THUMB_COLORS, value, trackColor: { true: colors.primary, false: offColor } };
  const toggle = () => onChange(id, !value);

  if (Platform.OS !== 'ios') {
    return <NativeSwitch {...look} onValueChange={toggle} aria-label={label} testID={testID} />;
  }
  return (
    <Pressable
      onPress={toggle}
      hitSlop={StyleMetrics.HIT_SLOP}
      role="switch"
      aria-checked={value}
      aria-label={label}
      testID={testID}
    >
      <View style={styles.untouchable} aria-hidden>
        <NativeSwitch {...look} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });

import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { withOpacity } from '@/assets/colours';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { Gradient } from '@/components/ui/Gradient';

interface Props {
  /** Evenly spaced from top to bottom, or in reading direction. */
  opacities: readonly [number, number, ...number[]];
  horizontal?: boolean;
  style: StyleProp<ViewStyle>;
}

/** A gradient of the theme's background colour, as high as its parent. */
export function Fade({ opacities, horizontal = false, style }: Props) {
  const { background } = useRealm().theme.colors;
  const { isRTL } = useLayout();
  const [first, second, ...rest] = opacities;
  const toColor = (opacity: number) => withOpacity(background, opacity);
  const colors: [string, string, ...string[]] = [
    toColor(first),
    toColor(second),
    ...rest.map(toColor),
  ];
  if (horizontal && isRTL) colors.reverse();
  return (
    <View style={[styles.fade, style]}>
      <Gradient colors={colors} horizontal={horizontal} />
    </View>
  );
}

const styles = StyleSheet.create({
  fade: { position: 'absolute', top: 0, bottom: 0, pointerEvents: 'none' },
});

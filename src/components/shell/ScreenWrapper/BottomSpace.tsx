/*
 * Renders a strip whose height and colour animate separately: `visible` opens or closes it, while
 * `isPrimaryColor` moves its colour between the tinted background and the primary colour. Either
 * can change without the other.
 */
import { Animated } from 'react-native';
import { tint } from '@/assets/colours';
import { useRealm } from '@/components/contexts/RealmContext';
import { useAnimation } from '@/components/hooks/useAnimation';
import { SizeAnimation } from '@/components/ui/SizeAnimation';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

interface Props {
  visible: boolean;
  isPrimaryColor: boolean;
}

/** Extends the color of the banner above it into the bottom safe area. */
export function BottomSpace({ visible, isPrimaryColor }: Props) {
  const { background, primary } = useRealm().theme.colors;
  const { animatedValue: color } = useAnimation({
    visible: isPrimaryColor,
    skipInitialAnimation: true,
    // The native driver cannot animate colors.
    animationConfig: { duration: 300, useNativeDriver: false },
  });
  // At 0 the strip has the tinted background and at 1 the primary colour, with a blend in between,
  // so turning `isPrimaryColor` on or off fades the strip over 300 ms.
  const backgroundColor = color.interpolate({
    inputRange: [0, 1],
    outputRange: [tint(background), primary],
  });
  return (
    <SizeAnimation y={StyleMetrics.BOTTOM_SPACE_HEIGHT} visible={visible} nullWhenHidden>
      <Animated.View style={{ flex: 1, backgroundColor }} />
    </SizeAnimation>
  );
}

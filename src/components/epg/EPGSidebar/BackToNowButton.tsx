import { Animated } from 'react-native';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { useAnimation } from '@/components/hooks/useAnimation';
import { Icon } from '@/components/ui/Icon';
import { DEVICE_WIDTH } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { getLabel } from '@/services/translations';
import { buildStyles } from './styles';

/** The button shows once the timeline is this far past the current time. */
export const BACK_TO_NOW_DISTANCE = 2 * DEVICE_WIDTH;

const HIT_SLOP = { top: 5, bottom: 5, left: 15, right: 15 };

/** It stays pressable while it is transparent. */
export function BackToNowButton({ visible, onPress }: { visible: boolean; onPress: () => void }) {
  const { theme } = useRealm();
  const { isRTL } = useLayout();
  const styles = buildStyles(theme);
  const { animatedValue } = useAnimation({ visible, animationConfig: { duration: 200 } });
  return (
    <Animated.View style={[styles.nowBox, { opacity: animatedValue }]} aria-hidden={!visible}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={getLabel('epgNow')}
        focusable={visible}
        hitSlop={HIT_SLOP}
        onPress={onPress}
        style={styles.nowButton}
      >
        <Icon
          icon="FastRewind"
          width={24}
          height={24}
          fill={theme.colors.background}
          style={isRTL && styles.mirrored}
        />
      </Touchable>
    </Animated.View>
  );
}

import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useAnimation } from '@/components/hooks/useAnimation';
import { FADE } from './design';
import { FadedContext } from './PlayerContext';

interface Props {
  visible: boolean;
  /** Whether the children stay mounted for screen readers and the keyboard after fading out. */
  isReachable?: boolean;
  children: ReactNode;
}

/** A layer over the whole view. Once it has faded out, its children are normally unmounted. */
export function Fade({ visible, isReachable = visible, children }: Props) {
  const { shouldRender, animatedValue } = useAnimation({
    visible,
    animationConfig: FADE,
    nullWhenHidden: true,
    skipInitialAnimation: true,
  });
  if (!isReachable && !shouldRender) return null;
  return (
    <Animated.View
      style={[
        visible ? styles.shown : styles.leaving,
        !visible && isReachable && styles.below,
        { opacity: animatedValue },
      ]}
      aria-hidden={!isReachable}
    >
      <FadedContext value={!visible}>{children}</FadedContext>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  shown: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  leaving: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  // React Native Web applies `pointerEvents` to direct children only.
  below: { zIndex: -1 },
});

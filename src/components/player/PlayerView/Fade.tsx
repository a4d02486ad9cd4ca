import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useAnimation } from '@/components/hooks/useAnimation';
import { FADE } from './design';

interface Props {
  visible: boolean;
  children: ReactNode;
}

/** A layer over the whole view. Once it has faded out, its children are unmounted. */
export function Fade({ visible, children }: Props) {
  const { shouldRender, animatedValue } = useAnimation({
    visible,
    animationConfig: FADE,
    nullWhenHidden: true,
    skipInitialAnimation: true,
  });
  if (!visible && !shouldRender) return null;
  return (
    <Animated.View
      style={[visible ? styles.shown : styles.leaving, { opacity: animatedValue }]}
      aria-hidden={!visible}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  shown: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  leaving: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});

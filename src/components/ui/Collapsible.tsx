import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useAnimation } from '@/components/hooks/useAnimation';

interface Props {
  collapsed: boolean;
  /** Content that is expanded on mount has its full height at once. */
  skipInitialAnimation?: boolean;
  children: ReactNode;
}

/** Animates its height between zero and the height of its content. */
export function Collapsible({ collapsed, skipInitialAnimation = false, children }: Props) {
  const [contentHeight, setContentHeight] = useState<number>();
  const { shouldRender, animatedValue } = useAnimation({
    visible: !collapsed,
    nullWhenHidden: true,
    skipInitialAnimation,
    // The native driver cannot animate sizes.
    animationConfig: { duration: 300, useNativeDriver: false },
  });
  if (!shouldRender) return null;

  const isSized = contentHeight !== undefined || !skipInitialAnimation;
  const height = animatedValue.interpolate({
    inputRange: [0, 1],
    outputRange: [0, contentHeight ?? 0],
  });
  return (
    <Animated.View aria-hidden={collapsed} style={isSized && [styles.clip, { height }]}>
      <View
        style={isSized && styles.content}
        onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  // Out of the flow, the content keeps its natural height inside the shorter parent.
  content: { position: 'absolute', width: '100%' },
});

import { Animated, type ViewProps } from 'react-native';
import { useAnimation } from '@/components/hooks/useAnimation';

export interface EntranceProps extends ViewProps {
  /** The offset and opacity to start from. */
  from: { x: number; y: number; opacity: number };
  duration: number;
}

/** A view that moves and fades into place when it mounts. */
export function Entrance({ from, duration, style, ...props }: EntranceProps) {
  const { animatedValue } = useAnimation({ animationConfig: { duration } });
  const between = (start: number, end: number) =>
    animatedValue.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
  const transform = [{ translateX: between(from.x, 0) }, { translateY: between(from.y, 0) }];
  const fade = from.opacity < 1 && { opacity: between(from.opacity, 1) };
  return <Animated.View {...props} style={[style, { transform }, fade]} />;
}

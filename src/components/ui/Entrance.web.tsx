import { useState } from 'react';
import { View } from 'react-native';
import { isMotionReduced } from './animation/reducedMotion';
import type { EntranceProps } from './Entrance';

/** Uses the Web Animations API, because `Animated` would re-render the view on every frame. */
export function Entrance({ from: { x, y, opacity }, duration, ...props }: EntranceProps) {
  const [animate] = useState(() => (view: unknown) => {
    if (!(view instanceof HTMLElement) || isMotionReduced()) return;
    const start = { offset: 0, opacity, transform: `translate(${x}px, ${y}px)` };
    view.animate([start], { duration, easing: 'ease-in-out' });
  });
  return <View {...props} ref={animate} />;
}

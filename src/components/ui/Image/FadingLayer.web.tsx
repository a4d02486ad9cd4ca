import type { FadingLayerProps } from './FadingLayer';

/** A CSS transition, because `Animated` would re-render the layer on every frame. */
export const FadingLayer = ({ opacity, duration, children }: FadingLayerProps) => (
  <div
    style={{
      position: 'absolute',
      inset: 0,
      opacity,
      // A transparent layer would still be painted.
      visibility: opacity === 0 ? 'hidden' : undefined,
      transition: `opacity ${duration}ms cubic-bezier(0.65, 0, 0.35, 1), visibility ${duration}ms`,
      pointerEvents: 'none',
    }}
  >
    {children}
  </div>
);

import type { GradientProps } from './Gradient';

/** A CSS gradient, because the library measures every instance first. */
export const Gradient = ({ colors, horizontal = false }: GradientProps) => (
  <div
    style={{
      position: 'absolute',
      inset: 0,
      backgroundImage: `linear-gradient(to ${horizontal ? 'right' : 'bottom'}, ${colors.join(', ')})`,
      pointerEvents: 'none',
    }}
  />
);

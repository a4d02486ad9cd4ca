import type { GradientProps } from './Gradient';

/** Browsers draw it themselves; the library would first measure each one. */
export const Gradient = ({ colours, isSideways = false }: GradientProps) => (
  <div
    style={{
      position: 'absolute',
      inset: 0,
      backgroundImage: `linear-gradient(to ${isSideways ? 'right' : 'bottom'}, ${colours.join(', ')})`,
      pointerEvents: 'none',
    }}
  />
);

/*
 * Draws a ring as one circle with a single dash, whose length is the given share of the
 * circumference.
 */
import Svg, { Circle } from 'react-native-svg';

const THICKNESS = 2;

interface Props {
  size: number;
  /** From 0 to 1. */
  progress: number;
  color: string;
}

/** Fills clockwise from the top. */
export function ProgressRing({ size, progress, color }: Props) {
  const centre = size / 2;
  // A stroke lies half on each side of its path, so size 26 needs radius 12 to stay inside.
  const radius = centre - THICKNESS / 2;
  const length = 2 * Math.PI * radius;
  return (
    <Svg width={size} height={size}>
      <Circle
        cx={centre}
        cy={centre}
        r={radius}
        fill="none"
        stroke={color}
        strokeWidth={THICKNESS}
        strokeDasharray={[length * progress, length]}
        transform={`rotate(-90 ${centre} ${centre})`}
      />
    </Svg>
  );
}

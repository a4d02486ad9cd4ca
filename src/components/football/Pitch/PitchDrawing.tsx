import { memo } from 'react';
import Svg, { Ellipse, Path, Rect } from 'react-native-svg';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

const GROUND = '#1A1A1A';
const LINE = '#333333';
const CIRCLE = { cx: 187.978, rx: 51.637, ry: 50.34 };
const CORNER = 3.5;

/** A box that is open towards the goal line. */
const area = (left: number, right: number, top: number) =>
  `M${left} 499.5V${top + CORNER}a${CORNER} ${CORNER} 0 0 1 ${CORNER} ${-CORNER}` +
  `H${right - CORNER}a${CORNER} ${CORNER} 0 0 1 ${CORNER} ${CORNER}V499.5`;

export const PitchDrawing = memo(function PitchDrawing(size: { width: number; height: number }) {
  return (
    <Svg {...size} viewBox="0 0 375 499" fill="none">
      <Rect width={375} height={500} rx={StyleMetrics.BORDER_RADIUS} fill={GROUND} />
      <Ellipse {...CIRCLE} cy={0.466} stroke={LINE} />
      <Ellipse cx={187.5} cy={0} rx={7.153} ry={6.963} stroke={LINE} />
      <Ellipse {...CIRCLE} cy={428.638} stroke={LINE} />
      {/* The fill hides the part of the arc that lies inside the penalty area. */}
      <Path d={area(99.033, 275.967, 414.679)} fill={GROUND} stroke={LINE} />
      <Path d={area(136.342, 239.615, 445.463)} stroke={LINE} />
    </Svg>
  );
});

/*
 * Draws the solid shapes and the lines of a `Drawing` in a single colour. The view box comes from
 * the drawing's grid, so `width` and `height` scale the paths without changing their coordinates.
 */
import Svg, { Path } from 'react-native-svg';
import { type Drawing, GRID, PEN } from '@/assets/drawings';

export interface SvgIconProps {
  drawing: Drawing;
  fill: string;
  width: number;
  height: number;
}

export const SvgIcon = ({ drawing, fill, ...size }: SvgIconProps) => (
  <Svg
    {...size}
    viewBox={`0 0 ${(drawing.grid ?? GRID).join(' ')}`}
    fill="none"
    stroke={fill}
    strokeWidth={drawing.pen ?? PEN}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    {drawing.solids && <Path d={drawing.solids} fill={fill} fillRule="evenodd" />}
    {drawing.lines && <Path d={drawing.lines} />}
  </Svg>
);

/*
 * Turns the table of drawings into SVG components when the module loads, one for each name.
 */
import type { ComponentType } from 'react';
import Svg, { Path } from 'react-native-svg';
import { type Drawing, drawings, GRID, PEN } from '../../assets/drawings';
import { StyleMetrics } from '../StyleMetrics';

export interface DrawingProps {
  fill?: string;
  width?: number;
  height?: number;
}

/**
 * Defaults are filled in from left to right, so `size` can fall back on `grid`: a 24 by 24 grid
 * without a size is drawn 24 by 24. The view box stays the grid whatever width and height are
 * asked for.
 */
function draw({ lines, solids, pen = PEN, grid = GRID, size = grid }: Drawing) {
  return ({ fill = StyleMetrics.WHITE_COLOR, width = size[0], height = size[1] }: DrawingProps) => (
    <Svg
      width={width}
      height={height}
      viewBox={`0 0 ${grid[0]} ${grid[1]}`}
      fill="none"
      stroke={fill}
      strokeWidth={pen}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      {solids && <Path d={solids} fill={fill} fillRule="evenodd" />}
      {lines && <Path d={lines} />}
    </Svg>
  );
}

type DrawingName = keyof typeof drawings;

/** Every pictogram of the app by its name. */
export const Icons = Object.fromEntries(
  Object.entries(drawings).map(([name, drawing]) => [name, draw(drawing)]),
) as Record<DrawingName, ComponentType<DrawingProps>>;

/**
 * Looks at own keys only, so an inherited name such as `toString` is no drawing.
 */
export const isDrawing = (name: string): name is DrawingName => Object.hasOwn(Icons, name);

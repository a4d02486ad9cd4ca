import type { ComponentType } from 'react';
import { type Drawing, drawings, GRID } from '@/assets/drawings';
import { StyleMetrics } from '../StyleMetrics';
import { DrawnIcon } from './DrawnIcon';

export interface DrawingProps {
  fill?: string;
  width?: number;
  height?: number;
}

function draw(drawing: Drawing) {
  const [ownWidth, ownHeight] = drawing.size ?? drawing.grid ?? GRID;
  return ({
    fill = StyleMetrics.WHITE_COLOR,
    width = ownWidth,
    height = ownHeight,
  }: DrawingProps) => <DrawnIcon drawing={drawing} fill={fill} width={width} height={height} />;
}

type DrawingName = keyof typeof drawings;

/** Every pictogram of the app by its name. */
export const Icons = Object.fromEntries(
  Object.entries(drawings).map(([name, drawing]) => [name, draw(drawing)]),
) as Record<DrawingName, ComponentType<DrawingProps>>;

export const isDrawing = (name: string): name is DrawingName => Object.hasOwn(Icons, name);

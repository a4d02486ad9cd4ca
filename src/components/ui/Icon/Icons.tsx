/*
 * Turns each entry of `drawings` into a component as the module loads and tells whether a given
 * name has one.
 */
import type { ComponentType } from 'react';
import { type Drawing, drawings, GRID } from '@/assets/drawings';
import { StyleMetrics } from '../StyleMetrics';
import { SvgIcon } from './SvgIcon';

export interface DrawingProps {
  fill?: string;
  width?: number;
  height?: number;
}

/**
 * The size falls back from `size` to `grid` to `GRID`, and is worked out once per drawing, not per
 * render.
 */
function createIcon(drawing: Drawing) {
  const [defaultWidth, defaultHeight] = drawing.size ?? drawing.grid ?? GRID;
  return ({
    fill = StyleMetrics.WHITE_COLOR,
    width = defaultWidth,
    height = defaultHeight,
  }: DrawingProps) => <SvgIcon drawing={drawing} fill={fill} width={width} height={height} />;
}

type DrawingName = keyof typeof drawings;

/** All icons by name. */
export const Icons = Object.fromEntries(
  Object.entries(drawings).map(([name, drawing]) => [name, createIcon(drawing)]),
) as Record<DrawingName, ComponentType<DrawingProps>>;

/**
 * Narrows the type too, so a checked string can index `Icons`.
 */
export const isDrawing = (name: string): name is DrawingName => Object.hasOwn(Icons, name);

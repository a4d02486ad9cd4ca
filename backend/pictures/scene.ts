import type { Light } from './colours';
import type { Random } from './random';

/** Scenes are drawn on a canvas of this height, as wide as the picture's shape asks. */
export const HEIGHT = 900;

export interface Canvas {
  width: number;
  random: Random;
  light: Light;
  /** Seconds since the start, for films: what is near moves more than what is far. */
  time: number;
}

/** A piece of SVG. */
export type Scene = (canvas: Canvas) => string;

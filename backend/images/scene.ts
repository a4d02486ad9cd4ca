import type { Random } from '../random';
import type { Light } from './colours';

/** The height of every scene; the width follows from the aspect ratio. */
export const HEIGHT = 900;

export interface Canvas {
  width: number;
  random: Random;
  light: Light;
  /** Seconds since the start of a film's shot, for parallax. */
  time: number;
}

/** Returns an SVG fragment. */
export type Scene = (canvas: Canvas) => string;

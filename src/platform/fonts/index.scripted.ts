import type { LoadFont } from './types';

/** The families whose file is no font. */
export const brokenFonts = new Set<string>();

export const loadFont: LoadFont = async family => {
  if (brokenFonts.has(family)) throw new Error(`Invalid font: ${family}`);
};

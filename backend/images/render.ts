import sharp from 'sharp';
import type { Drawing } from './drawing';

const MAX_SIDE = 1920;
const DEFAULT_WIDTH = 1280;

export interface Size {
  width: number;
  height: number;
}

/**
 * Rasterises a drawing, since devices do not load SVG images. Scenes are cropped to fill the size.
 */
export function render({ width, height, markup, isCutOut }: Drawing, size: Size) {
  const fit = isCutOut ? 'meet' : 'slice';
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${size.width}" height="${size.height}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMid ${fit}">${markup}</svg>`;
  const image = sharp(Buffer.from(svg), { unlimited: true });
  return isCutOut
    ? image.png({ compressionLevel: 6 }).toBuffer()
    : image.jpeg({ quality: 82 }).toBuffer();
}

/** A side that is 0, or not given as a number ("AUTO"), follows from the other one. */
export function resolveSize(natural: Size, width = 0, height = 0): Size {
  const ratio = natural.width / natural.height;
  const wide = width || height * ratio || DEFAULT_WIDTH;
  const high = height || wide / ratio;
  const scale = Math.min(1, MAX_SIDE / Math.max(wide, high));
  return {
    width: Math.max(1, Math.round(wide * scale)),
    height: Math.max(1, Math.round(high * scale)),
  };
}

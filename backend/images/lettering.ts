import { join } from 'node:path';
import sharp from 'sharp';

/** Pango's names for the files of assets/fonts; the comma keeps "Condensed" in the family's name. */
const TYPEFACES = {
  condensed: { name: 'Barlow Condensed, Bold', file: 'BarlowCondensed-Bold.ttf' },
  round: { name: 'Manrope, Bold', file: 'Manrope-Bold.ttf' },
};
export type Typeface = keyof typeof TYPEFACES;

export interface Lettering {
  width: number;
  height: number;
  /** The text as an SVG fragment whose top left corner is at x, y. */
  at(x: number, y: number, scale?: number): string;
}

const asMarkup = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

/**
 * Renders text to an image with our own font files, because SVG text would use the machine's
 * fonts.
 */
export async function lettering(
  text: string,
  typeface: Typeface,
  size: number,
  align: 'left' | 'centre' = 'centre',
): Promise<Lettering> {
  const { name, file } = TYPEFACES[typeface];
  const { data, info } = await sharp({
    text: {
      text: `<span foreground="#FFFFFF">${asMarkup(text)}</span>`,
      font: `${name} ${size}`,
      fontfile: join(__dirname, '../assets/fonts', file),
      rgba: true,
      dpi: 72,
      align,
    },
  })
    .png()
    .toBuffer({ resolveWithObject: true });
  const { width, height } = info;
  const source = `data:image/png;base64,${data.toString('base64')}`;
  return {
    width,
    height,
    at: (x, y, scale = 1) =>
      `<image x="${x}" y="${y}" width="${width * scale}" height="${height * scale}" href="${source}"/>`,
  };
}

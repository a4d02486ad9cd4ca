/*
 * Draws the images of a realm from its brand: logos, app icon, spinner, splash and landing
 * backgrounds, and card placeholders. The table at the end pairs each image name with an output
 * size and a draw function that takes the brand and returns SVG markup with its own width and
 * height. Output size and drawing size are independent, so one drawing can serve several sizes.
 * Drawings marked as cut out paint no backdrop, while the icon and the placeholders fill their
 * whole area first.
 */
import { mix } from '../images/colours';
import type { Drawing } from '../images/drawing';
import { KINDS } from '../images/kinds';
import { lettering } from '../images/lettering';
import { logo } from '../images/logos';
import type { Size } from '../images/render';
import type { Brand } from './brands';

interface RealmImage {
  /** A missing side is derived from the drawing's aspect ratio. */
  size: Partial<Size>;
  /**
   * May be asynchronous, because lettering and scenes are awaited; callers have to await the
   * result in either case.
   */
  draw(brand: Brand): Drawing | Promise<Drawing>;
}

/**
 * Serves two sizes in the table that differ only in height. The flag comes after the spread, so it
 * wins over whatever the logo drawing sets.
 */
export const longLogo = async ({ name, mark, primary, typeface }: Brand): Promise<Drawing> => ({
  ...(await logo(name, { mark, colour: mix(primary, '#ffffff', 0.15), typeface })),
  isCutOut: true,
});

/** The stacked logo, with the mark above the name. */
async function tallLogo({ name, mark, primary, typeface }: Brand): Promise<Drawing> {
  const wordmark = await lettering(name, typeface, 96);
  // The mark is 160 units wide, so a shorter name must not narrow the drawing. A name 120 wide
  // gives a width of 160, with the mark at 0 and the name at 20; a name 400 wide puts the mark at
  // 120 and the name at 0.
  const width = Math.max(wordmark.width, 160);
  const height = 200 + wordmark.height;
  const markup = `<path transform="translate(${width / 2 - 80} 0) scale(1.6)" d="${mark}" fill="${mix(primary, '#ffffff', 0.15)}" fill-rule="evenodd"/>${wordmark.at((width - wordmark.width) / 2, 198)}`;
  return { width, height, markup, isCutOut: true };
}

function appIcon({ mark, primary }: Brand): Drawing {
  // The mark's box is 100 units wide, so an offset of 40 centres it: 40 + 100 + 40 = 180.
  const markup = `<linearGradient id="icon" x2="1" y2="1"><stop stop-color="${mix(primary, '#ffffff', 0.22)}"/><stop offset="1" stop-color="${mix(primary, '#000000', 0.3)}"/></linearGradient><rect width="180" height="180" fill="url(#icon)"/><path transform="translate(40 40)" d="${mark}" fill="#fff" fill-rule="evenodd"/>`;
  return { width: 180, height: 180, markup };
}

/** An open ring that the app rotates as a spinner. */
const loader = ({ primary }: Brand): Drawing => ({
  width: 100,
  height: 100,
  markup: `<g fill="none" stroke-width="9" stroke-linecap="round"><circle cx="50" cy="50" r="42" stroke="#fff" opacity=".16"/><path d="M50 8A42 42 0 0 1 92 50" stroke="${mix(primary, '#ffffff', 0.15)}"/></g>`,
  isCutOut: true,
});

/** A faint logo mark that a card shows while its image loads. */
const placeholder = (width: number, height: number): RealmImage => ({
  size: { width, height },
  draw: ({ mark, surface, background }) => {
    // Subtracting 50 centres the 100-unit mark; on a card of 640 by 360 it starts at 270, 130.
    const markup = `<linearGradient id="card" x2="1" y2="1"><stop stop-color="${mix(surface, '#ffffff', 0.05)}"/><stop offset="1" stop-color="${mix(surface, background, 0.6)}"/></linearGradient><rect width="${width}" height="${height}" fill="url(#card)"/><path transform="translate(${width / 2 - 50} ${height / 2 - 50})" d="${mark}" fill="#fff" fill-rule="evenodd" opacity=".1"/>`;
    return { width, height, markup };
  },
});

/** The realm's scene under a gradient scrim that keeps text readable. */
const landing = (width: number, height: number): RealmImage => ({
  size: { width, height },
  async draw({ name, scene, background }) {
    // The scene gets only the aspect ratio, such as 0.5625 for 1080 by 1920, and chooses its own
    // dimensions. The scrim therefore has to use the drawing's width and height and not those of
    // the output.
    const drawing = await KINDS[scene](name, width / height);
    const scrim = `<linearGradient id="scrim" x2="0" y2="1"><stop stop-color="${background}" stop-opacity=".65"/><stop offset=".45" stop-color="${background}" stop-opacity=".35"/><stop offset="1" stop-color="${background}" stop-opacity=".95"/></linearGradient><rect width="${drawing.width}" height="${drawing.height}" fill="url(#scrim)"/>`;
    // SVG paints later elements on top, so the scrim must follow the scene.
    return { ...drawing, markup: drawing.markup + scrim };
  },
});

export const REALM_IMAGES: Record<string, RealmImage> = {
  logo: { size: { height: 144 }, draw: longLogo },
  'logo-long': { size: { height: 216 }, draw: longLogo },
  'logo-large': { size: { height: 480 }, draw: tallLogo },
  'app-icon': { size: { width: 512, height: 512 }, draw: appIcon },
  loader: { size: { width: 192, height: 192 }, draw: loader },
  splash: landing(1080, 1920),
  'landing-background': landing(1080, 1620),
  'landing-background-web': landing(1920, 1080),
  'card-thumbnail': placeholder(640, 360),
  'section-thumbnail': placeholder(640, 360),
  'playlist-thumbnail': placeholder(640, 360),
  'poster-thumbnail': placeholder(400, 600),
};

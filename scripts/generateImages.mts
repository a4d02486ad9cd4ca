// Generates the bundled images in src/assets/images: `npx tsx scripts/generateImages.mts`.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { type Drawing, drawings, GRID, PEN } from '@/assets/drawings';
import { circle, rect } from '@/assets/drawings/drawing';
import { tabIcons } from '@/assets/drawings/tabs';
import { findChromium } from './chromium.mjs';

/**
 * `width` and `height` are both the viewport in CSS pixels and the viewBox, so they set the
 * coordinate system of `svg`, which is only the markup inside the `<svg>` element. `jpeg` suits
 * opaque pictures, since that format has no transparency.
 */
interface SvgImage {
  width: number;
  height: number;
  svg: string;
  jpeg?: boolean;
}

const folder = join(import.meta.dirname, '../src/assets/images');

const stroke = (d: string, color: string, pen: number) =>
  `<path d="${d}" stroke="${color}" stroke-width="${pen}" stroke-linecap="round" stroke-linejoin="round" fill="none"/>`;

/**
 * Solids are filled and also stroked, so they grow by half the pen on each side and get round
 * corners; lines are only stroked. With the even-odd rule, a subpath inside another one becomes a
 * hole.
 */
function toSvg({ lines = '', solids = '', pen = PEN, grid = GRID }: Drawing, color = '#FFF') {
  const filled = `<path d="${solids}" fill="${color}" fill-rule="evenodd"/>`;
  return { grid, svg: filled + stroke(solids + lines, color, pen) };
}

const icon = (drawing: Drawing): SvgImage => {
  const { grid, svg } = toSvg(drawing);
  return { width: grid[0], height: grid[1], svg };
};

/** Tab icons are generated at double size, because empty states show them enlarged. */
function tabIcon(drawing: Drawing): SvgImage {
  // Scales the markup together with the box, so the proportions stay. A 24 by 24 grid becomes 48
  // by 48, which is 144 pixels wide in the 3x PNG.
  const { width, height, svg } = icon(drawing);
  return { width: 2 * width, height: 2 * height, svg: `<g transform="scale(2)">${svg}</g>` };
}

/** Returns the SVG markup of a drawing centred in a box. */
function centred(drawing: Drawing, box: [number, number], height: number, color: string) {
  // `height` is that of the whole grid, not of the visible lines. For a 24 by 24 grid drawn 84
  // high in a 150 by 100 box, the scale is 3.5 and the offset is 33 8. The offset is in units of
  // the box, because `translate` stands before `scale`.
  const { grid, svg } = toSvg(drawing, color);
  const scale = height / grid[1];
  const offset = `${(box[0] - grid[0] * scale) / 2} ${(box[1] - height) / 2}`;
  return `<g transform="translate(${offset}) scale(${scale})">${svg}</g>`;
}

function placeholder(width: number, height: number, drawing: Drawing): SvgImage {
  const background = `<rect width="${width}" height="${height}" fill="#1C1C1E"/>`;
  // Relative to the shorter side, so that wide and tall placeholders get similar symbols: 46.8 for
  // 320 by 180, and 52 for 200 by 300.
  const size = Math.min(width, height) * 0.26;
  return {
    width,
    height,
    svg: background + centred(drawing, [width, height], size, '#3A3A3D'),
  };
}

/**
 * The body ends at y = 200, the lower edge of the 100 by 200 profile images, so it looks cropped
 * there and not cut off in mid-air.
 */
const figure = (color: string) =>
  `<path fill="${color}" d="${circle(50, 46, 21)}M50 76c-25 0-41 16-44 42-2 20-3 50-3 82h94c0-32-1-62-3-82-3-26-19-42-44-42z"/>`;

const person: Drawing = { lines: `${circle(12, 8, 4.25)}M4 20.5a8 8 0 0 1 16 0` };

/**
 * Each beam is a triangle turned around its own tip at 360 -200, so they fan out from one point
 * above the picture. Their fill refers to the `beam` gradient, which `landing` must define.
 */
const beams = [
  [-18, 0.1],
  [4, 0.16],
  [22, 0.08],
].map(
  ([angle, opacity]) =>
    `<path d="M360 -200L60 1400h600z" fill="url(#beam)" opacity="${opacity}" transform="rotate(${angle} 360 -200)"/>`,
);
const landing = `
  <defs>
    <radialGradient id="glow" cx="50%" cy="0%" r="85%">
      <stop offset="0" stop-color="#3C4450"/><stop offset=".55" stop-color="#15181D"/><stop offset="1" stop-color="#08090B"/>
    </radialGradient>
    <linearGradient id="beam" x2="0" y2="1">
      <stop offset="0" stop-color="#FFF"/><stop offset=".8" stop-color="#FFF" stop-opacity="0"/>
    </linearGradient>
    <filter id="soft"><feGaussianBlur stdDeviation="24"/></filter>
  </defs>
  <rect width="720" height="1280" fill="url(#glow)"/><g filter="url(#soft)">${beams.join('')}</g>`;

/**
 * The outline runs from y = 60 to 1220, which puts the halfway line and the centre circle at 640.
 * Moving one of them means moving the others.
 */
const PITCH = `M40 640h640${circle(360, 640, 110)}${rect(40, 60, 640, 1160)}M180 60v190h360V60M180 1220v-190h360v190M270 60v70h180V60M270 1220v-70h180v70`;
const pitch = `
  <defs>
    <linearGradient id="grass" x2="0" y2="1">
      <stop offset="0" stop-color="#12382A"/><stop offset="1" stop-color="#071A13"/>
    </linearGradient>
  </defs>
  <rect width="720" height="1280" fill="url(#grass)"/>
  <g opacity=".16">${stroke(PITCH, '#FFF', 5)}</g>`;

/**
 * SVG has no conic gradient, hence the HTML element. The mask leaves a ring between 84% and 97% of
 * the 20-pixel radius, about 16.8 to 19.4, with soft edges. The first 15% of the turn is clear,
 * and the colour then builds up to full strength.
 */
const loader = `
  <foreignObject width="40" height="40"><div xmlns="http://www.w3.org/1999/xhtml" style="
    width: 40px; height: 40px; border-radius: 50%;
    background: conic-gradient(#FF0D0E00 15%, #FF0D0E);
    mask: radial-gradient(closest-side, transparent 81%, #000 84%, #000 97%, transparent)"/></foreignObject>`;

/**
 * Each key becomes the file's path below `folder`, without the extension, so renaming one leaves
 * the old file behind and breaks imports of it.
 */
const images: Record<string, SvgImage> = {
  account: icon({
    lines: `${circle(12, 12, 8.75)}${circle(12, 9.75, 2.9)}M6.4 18.4a6.5 6.5 0 0 1 11.2 0`,
  }),
  menu: icon(drawings.Hamburger),
  chevronLeft: icon(drawings.ArrowLeft),
  chevronRight: icon(drawings.ArrowRight),
  close: icon(drawings.Close),

  loaderRed: { width: 40, height: 40, svg: loader },
  sponsorLogo: {
    width: 120,
    height: 36,
    svg: stroke(`${circle(20, 18, 12)}${circle(36, 18, 12)}M62 11h44M62 18h32M62 25h44`, '#FFF', 3),
  },
  qiroLogo: icon({ lines: `${circle(11.5, 11.5, 7.5)}M13.5 13.5l6.5 6.5`, pen: 3 }),

  landingBg: { width: 720, height: 1280, svg: landing, jpeg: true },
  tarnBackground: { width: 720, height: 1280, svg: pitch, jpeg: true },

  videoPlaceholder: placeholder(320, 180, drawings.Play),
  playlistPlaceholder: placeholder(320, 180, tabIcons.catalog),
  posterPlaceholder: placeholder(200, 300, drawings.Play),
  sectionThumbnail: placeholder(320, 180, drawings.Browse),
  headshotPlaceholder: {
    width: 150,
    height: 100,
    svg: centred(person, [150, 100], 84, '#6B6B70'),
  },
  footballTeamPlaceholderLogo: {
    width: 64,
    height: 64,
    svg: centred(
      { lines: 'M12 2.75l8 2.5v6.25c0 4.9-3.3 8-8 9.75-4.7-1.75-8-4.85-8-9.75V5.25zM12 2.75v18.5' },
      [64, 64],
      64,
      '#8A8A90',
    ),
  },
  profilePlaceholderBlue: { width: 100, height: 200, svg: figure('#2B4A7D') },
  profilePlaceholderRed: { width: 100, height: 200, svg: figure('#7D2B32') },

  ...Object.fromEntries(
    Object.entries(tabIcons).map(([name, drawing]) => [`tabs/${name}`, tabIcon(drawing)]),
  ),
};

mkdirSync(join(folder, 'tabs'), { recursive: true });
const browser = await chromium.launch({ executablePath: findChromium(), args: ['--no-sandbox'] });
// The web build has one file for all pixel densities, so PNGs are rendered at 3x.
const page3x = await browser.newPage({ deviceScaleFactor: 3 });
const page1x = await browser.newPage();
for (const [name, { width, height, svg, jpeg }] of Object.entries(images)) {
  const page = jpeg ? page1x : page3x;
  // The screenshot covers just the viewport, so it must match the image before each capture. The
  // markup's styles remove the margin and the inline gap that would shift or crop the drawing.
  await page.setViewportSize({ width, height });
  await page.setContent(
    `<style>body{margin:0}svg{display:block}</style><svg viewBox="0 0 ${width} ${height}">${svg}</svg>`,
  );
  // Without `omitBackground`, the icons would get the page's white background, on which their
  // white strokes vanish.
  await page.screenshot({
    path: join(folder, `${name}.${jpeg ? 'jpg' : 'png'}`),
    ...(jpeg ? { type: 'jpeg', quality: 72 } : { omitBackground: true }),
  });
}
await browser.close();

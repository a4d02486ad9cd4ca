// Writes each realm's logos and icons to public/realms, from the local backend's drawings:
// `npx tsx scripts/generateRealmImages.ts`. A client's own artwork can replace any of the files.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import type { Drawing } from '../backend/images/drawing';
import { render, resolveSize, type Size } from '../backend/images/render';
import { type Brand, brands } from '../backend/realms/brands';
import { longLogo } from '../backend/realms/images';

const ICON_SIZE = { width: 1024, height: 1024 };

/** The white mark in a square; `side` is the side of the square when the mark's is 100. */
function squareMark({ mark }: Brand, side: number, background = 'none'): Drawing {
  const inset = (side - 100) / 2;
  const markup = `<rect width="${side}" height="${side}" fill="${background}"/><path transform="translate(${inset} ${inset})" d="${mark}" fill="#fff" fill-rule="evenodd"/>`;
  return { width: side, height: side, markup, isCutOut: true };
}

function centreIn(drawing: Drawing, width: number, height: number): Drawing {
  const offset = `${(width - drawing.width) / 2} ${(height - drawing.height) / 2}`;
  const markup = `<g transform="translate(${offset})">${drawing.markup}</g>`;
  return { ...drawing, width, height, markup };
}

/** Centres the logo in the splash screen's 4:1 box, inside the circle to which Android crops it. */
function padForSplash(logo: Drawing): Drawing {
  const width = Math.max(logo.width / 0.86, 4 * logo.height);
  return centreIn(logo, width, width / 4);
}

async function writeImages(realm: string, brand: Brand) {
  const logo = await longLogo(brand);
  const navBarLogo = centreIn(logo, logo.width + 48, logo.height + 16);
  const images: Record<string, [Drawing, Size]> = {
    logo: [navBarLogo, resolveSize(navBarLogo, 0, 108)],
    largeLogo: [padForSplash(logo), { width: 960, height: 240 }],
    icon: [squareMark(brand, 180, brand.primary), ICON_SIZE],
    // The foreground of Android's adaptive icon, whose outer third the launcher may crop.
    mark: [squareMark(brand, 250), { width: 432, height: 432 }],
    notificationIcon: [squareMark(brand, 110), { width: 96, height: 96 }],
  };
  const folder = join(__dirname, '../public/realms', realm);
  mkdirSync(folder, { recursive: true });
  for (const [name, [drawing, size]] of Object.entries(images)) {
    // A small palette keeps each file at a few kilobytes.
    await sharp(await render(drawing, size))
      .png({ colours: 16, dither: 0, compressionLevel: 9 })
      .toFile(join(folder, `${name}.png`));
  }
}

for (const [realm, brand] of Object.entries(brands)) writeImages(realm, brand);

import { images as appImages } from '@/assets/images';
import { loadFont } from '@/platform/fonts';
import { getFontName } from '@/services/realm';
import { findFile, getFileName } from './assets';
import type { Ledger } from './ledger';

export type Images = typeof appImages;

/** As they are before any theme has replaced some. */
const ownImages = { ...appImages };

/** The app's pictures that a theme replaces, each by the first of these assets that it has. */
const THEME_IMAGES = {
  logo: ['LOGO'],
  largeLogo: ['LARGE_LOGO', 'LOGO'],
  landingBg: ['LANDING_BG'],
  heroBg: ['LANDING_BG'],
  loaderRed: ['LOADER'],
  playlistPlaceholder: ['PLAYLIST_THUMBNAIL'],
  videoPlaceholder: ['CARD_THUMBNAIL'],
  sectionThumbnail: ['SECTION_THUMBNAIL'],
} as const satisfies Partial<Record<keyof Images, readonly string[]>>;

/** Puts the theme's pictures in the place of the app's own, which come back when it has none. */
export async function buildImages(images: Images, { assets }: Ledger) {
  const themed: Record<string, string> = {};
  for (const [image, keys] of Object.entries(THEME_IMAGES)) {
    const key = keys.find(name => assets[name]);
    const address = key && (await findFile(assets[key]));
    if (address) themed[image] = address;
  }
  Object.assign(images, ownImages, themed);
}

/** Makes the theme's fonts known under the names that the realm's theme has for them. */
export async function buildFonts(ledger: Ledger) {
  const fonts = Object.entries(ledger.assets).filter(([key]) => /font/i.test(key));
  await Promise.all(
    fonts.map(async ([key, url]) => {
      const family = getFontName(url);
      const address = await findFile(url);
      if (!family || !address || !getFileName(url)?.endsWith('.ttf')) return;
      try {
        await loadFont(family, address);
      } catch (error) {
        // What has come is no font, so the next run fetches it anew.
        await ledger.drop(key);
        throw error;
      }
    }),
  );
}

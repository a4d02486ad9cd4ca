import { images as appImages } from '@/assets/images';
import { loadFont } from '@/platform/fonts';
import { getFontName } from '@/services/realm';
import { extractFileName, findFile } from './assets';
import type { ThemeSetupLedger } from './ledger';

export type Images = typeof appImages;

/** A copy, because a theme replaces entries of the image map in place. */
const builtInImages = { ...appImages };

/** The images that a theme replaces, each with its asset keys in order of preference. */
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

/** Replaces the built-in images by the theme's, and restores those that the theme lacks. */
export async function buildImages(images: Images, { assets }: ThemeSetupLedger) {
  const themed: Record<string, string> = {};
  for (const [image, keys] of Object.entries(THEME_IMAGES)) {
    const key = keys.find(name => assets[name]);
    const uri = key && (await findFile(assets[key]));
    if (uri) themed[image] = uri;
  }
  Object.assign(images, builtInImages, themed);
}

/** Registers the downloaded fonts under the family names that the realm's theme uses. */
export async function buildFonts(ledger: ThemeSetupLedger) {
  const fonts = Object.entries(ledger.assets).filter(([key]) => /font/i.test(key));
  await Promise.all(
    fonts.map(async ([key, url]) => {
      const family = getFontName(url);
      const uri = await findFile(url);
      if (!family || !uri || !extractFileName(url)?.endsWith('.ttf')) return;
      try {
        await loadFont(family, uri);
      } catch (error) {
        // The file is not a valid font, so the next run must download it again.
        await ledger.remove(key);
        throw error;
      }
    }),
  );
}

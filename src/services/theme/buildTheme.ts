import { images as appImages } from '@/assets/images';
import { loadFont } from '@/platform/fonts';
import { getFontName } from '@/services/realm';
import { extractFileName, findFile, isFont, reportBadFile, THEME_IMAGES } from './assets';
import type { ThemeSetupLedger } from './ledger';

export type Images = typeof appImages;

/** A copy, because a theme replaces entries of the image map in place. */
const builtInImages = { ...appImages };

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
  const fonts = Object.entries(ledger.assets).filter(([key]) => isFont(key));
  await Promise.all(
    fonts.map(async ([key, url]) => {
      const family = getFontName(url);
      const uri = await findFile(url);
      if (!family || !uri || !extractFileName(url)?.endsWith('.ttf')) return;
      try {
        await loadFont(family, uri);
      } catch (error) {
        // The file is not a valid font, so the next run downloads it again.
        await ledger.remove(key);
        reportBadFile(url, error);
      }
    }),
  );
}

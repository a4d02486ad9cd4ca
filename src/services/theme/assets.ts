import type { images } from '@/assets/images';
import type { RealmDocument } from '@/config/realm';
import { files } from '@/platform/files';
import { LoggerService } from '@/services/logger';
import { summarizeError } from '@/services/summarizeError';

/** File URLs by their key in the realm document. */
export type Assets = Record<string, string>;

/** The images that a theme replaces, each with its asset keys in order of preference. */
export const THEME_IMAGES = {
  logo: ['LOGO'],
  largeLogo: ['LARGE_LOGO', 'LOGO'],
  landingBg: ['LANDING_BG'],
  heroBg: ['LANDING_BG'],
  loaderRed: ['LOADER'],
  playlistPlaceholder: ['PLAYLIST_THUMBNAIL'],
  videoPlaceholder: ['CARD_THUMBNAIL'],
  sectionThumbnail: ['SECTION_THUMBNAIL'],
} as const satisfies Partial<Record<keyof typeof images, readonly string[]>>;

const IMAGE_KEYS = new Set<string>(Object.values(THEME_IMAGES).flat());

export const isFont = (key: string) => /font/i.test(key) && !/web/i.test(key);

/** Excludes "/", so that a URL cannot name a file outside the theme's folder. */
const FILE_NAME = /[A-Za-z0-9+\s_\\.()\-:]+$/;

const hashUrl = (url: string) =>
  Array.from(url).reduce((hash, char) => (Math.imul(hash, 31) + char.charCodeAt(0)) >>> 0, 0);

/**
 * Returns the local file name for a URL. It starts with a hash, because two URLs may end in the same
 * name. A name without a known extension is taken for a font.
 */
export function extractFileName(url: string) {
  const name = FILE_NAME.exec(url.split('?')[0] ?? '')?.[0];
  const extension = name && /(jpe?g|png|ttf|otf)$/.test(name) ? '' : '.ttf';
  return name && `${hashUrl(url).toString(36)}-${name}${extension}`;
}

/** Returns the local URI of a URL's file, if it has been downloaded. */
export async function findFile(url = '') {
  const name = extractFileName(url);
  return name ? files.getUri(name) : undefined;
}

const findAssets = (source: object): Assets =>
  Object.fromEntries(
    Object.entries(source).filter(
      ([key, value]) =>
        (IMAGE_KEYS.has(key) || isFont(key)) &&
        /^https?:\/\//.test(value) &&
        extractFileName(value),
    ),
  );

/** Collects the theme's files. A language's entry overrides a setting with the same key. */
export const processAssets = ({ settings, realmLanguages }: RealmDocument): Assets =>
  Object.assign(findAssets(settings), ...(realmLanguages ?? []).map(findAssets));

/** One bad file must not cost the whole theme, so it is only logged. */
export const reportBadFile = (url: string, error: unknown) =>
  LoggerService.logError({
    message: `Bad theme file: ${url}`,
    stackTrace: JSON.stringify(summarizeError(error)),
  });

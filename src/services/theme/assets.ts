import type { RealmDocument } from '@/config/realm';
import { files } from '@/platform/files';

/** File URLs by their key in the realm document. */
export type Assets = Record<string, string>;

/** Keys whose URL is not a theme file: web assets, links and ad tag templates. */
const EXCLUDED_KEYS = /web|on_splash_screen_url|^seasonal_calendar$|^csai_(live_|vod_)?vast_url$/i;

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
        /^https?:\/\//.test(value) && !EXCLUDED_KEYS.test(key) && extractFileName(value),
    ),
  );

/** Collects the theme's files. A language's entry overrides a setting with the same key. */
export const processAssets = ({ settings, realmLanguages }: RealmDocument): Assets =>
  Object.assign(findAssets(settings), ...(realmLanguages ?? []).map(findAssets));

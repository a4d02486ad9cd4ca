import type { RealmDocument } from '@/config/realm';
import { files } from '@/platform/files';

/** The addresses of files, each under the name that the realm's document has for it. */
export type Assets = Record<string, string>;

/** Addresses for browsers and links, and the templates that advertisements are asked for with. */
const NO_THEME_FILE = /web|on_splash_screen_url|^csai_(live_|vod_)?vast_url$/i;

/** Holds no "/", so that no address names a file outside of the theme's folder. */
const FILE_NAME = /[A-Za-z0-9+\s_\\.()\-:]+$/;

/** A number that is another for another address. */
const markOf = (url: string) =>
  Array.from(url).reduce((mark, sign) => (Math.imul(mark, 31) + sign.charCodeAt(0)) >>> 0, 0);

/**
 * The name that the file of an address has on the device. It begins with a mark, for two addresses
 * may end alike. A name that says no type is a font's.
 */
export function getFileName(url: string) {
  const name = FILE_NAME.exec(url.split('?')[0] ?? '')?.[0];
  const type = name && /(jpe?g|png|ttf|otf)$/.test(name) ? '' : '.ttf';
  return name && `${markOf(url).toString(36)}-${name}${type}`;
}

/** Where the file of an address is on the device, when it has been fetched. */
export async function findFile(url = '') {
  const name = getFileName(url);
  return name ? files.getUri(name) : undefined;
}

const findAssets = (record: object): Assets =>
  Object.fromEntries(
    Object.entries(record).filter(
      ([key, value]) =>
        /^https?:\/\//.test(value) && !NO_THEME_FILE.test(key) && getFileName(value),
    ),
  );

/** The files of a realm's theme. */
export const processAssets = ({ settings, realmLanguages }: RealmDocument): Assets =>
  Object.assign(findAssets(settings), ...(realmLanguages ?? []).map(findAssets));

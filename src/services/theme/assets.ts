import type { RealmDocument } from '../../config/realm';

/** The addresses of files, each under the name that the realm's document has for it. */
export type Assets = Record<string, string>;

/** Addresses for browsers and links, and the templates that advertisements are asked for with. */
const NO_THEME_FILE = /web|on_splash_screen_url|^csai_(live_|vod_)?vast_url$/i;

/** Holds no "/", so that no address names a file outside of the theme's folder. */
const FILE_NAME = /[A-Za-z0-9+\s_\\.()\-:]+$/;

/** The name that the file of an address has on the device. A name that says no type is a font's. */
export function extractFileName(url: string) {
  const name = FILE_NAME.exec(url.split('?')[0] ?? '')?.[0];
  return name && !/(jpe?g|png|ttf|otf)$/.test(name) ? `${name}.ttf` : name;
}

const findAssets = (record: object): Assets =>
  Object.fromEntries(
    Object.entries(record).filter(
      ([key, value]) =>
        /^https?:\/\//.test(value) && !NO_THEME_FILE.test(key) && extractFileName(value),
    ),
  );

/** The files of a realm's theme. */
export const processAssets = ({ settings, realmLanguages }: RealmDocument): Assets =>
  Object.assign(findAssets(settings), ...realmLanguages.map(findAssets));

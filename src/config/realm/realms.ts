/*
 * Holds the languages, fonts and tab flags built into the app for each realm, and converts them to
 * the shapes of the realm document. The table stores only short names; `fontSettings` and
 * `realmLanguage` expand them through the caller's `getFontUrl`, so the table does not depend on
 * where the font files are served.
 */
import type { RealmDocument, RealmLanguage } from './document';

/** Font file names. */
interface Fonts {
  title: string;
  text: string;
  bold: string;
}
/**
 * Several realms refer to this same object, so changing it at run time would change them all.
 */
export const CONDENSED: Fonts = {
  title: 'BarlowCondensed-Bold',
  text: 'Barlow-Regular',
  bold: 'Barlow-SemiBold',
};
const ROUND: Fonts = { title: 'Manrope-Bold', text: 'Manrope-Regular', bold: 'Manrope-Bold' };

interface BuiltInRealm {
  /** Language keys; the first is the realm's default. */
  languages: string[];
  fonts: Fonts;
  document?: Pick<RealmDocument, 'epgMatrix' | 'watchlistsEnabled'>;
}

/**
 * The languages, fonts and tab flags of each realm's built-in document, which a fetched document
 * does not override. An unlisted realm uses the defaults.
 */
export const realms: Record<string, BuiltInRealm> = {
  'vlk.corvel': {
    languages: ['en_US', 'fr_FR', 'ar_AE'],
    fonts: ROUND,
    document: { epgMatrix: 'ENABLED' },
  },
  'vlk.kest': { languages: ['en_US', 'es_MX', 'ar_AE'], fonts: CONDENSED },
  'vlk.kestsul': { languages: ['pt_PT', 'es_MX', 'en_US', 'ar_AE'], fonts: CONDENSED },
  'vlk.admkest': { languages: ['en_US'], fonts: CONDENSED },
  'vlk.pravo': { languages: ['en_US', 'es_ES', 'ru_RU', 'ar_AE'], fonts: CONDENSED },
  'vlk.lintor': { languages: ['en_US', 'en_GB', 'ja_JP', 'ar_AE'], fonts: ROUND },
  'vlk.tarn': { languages: ['en_GB', 'de_DE', 'ar_AE'], fonts: CONDENSED },
  'vlk.brae': {
    languages: ['en_GB'],
    fonts: ROUND,
    document: { epgMatrix: 'ENABLED', watchlistsEnabled: true },
  },
  'vlk.rusk': { languages: ['en_US', 'ar_AE'], fonts: CONDENSED },
  'vlk.dunmorept': {
    languages: ['pt_PT', 'en_US'],
    fonts: ROUND,
    document: { epgMatrix: 'ENABLED' },
  },
  'vlk.dunmorebl': {
    languages: ['fr_FR', 'de_DE', 'en_US'],
    fonts: ROUND,
    document: { epgMatrix: 'ENABLED' },
  },
  'vlk.fenwick': { languages: ['en_US', 'fr_CA'], fonts: ROUND },
  'vlk.sandbox': {
    languages: ['en_US', 'es_ES', 'fr_FR', 'de_DE', 'pt_PT', 'ru_RU', 'ja_JP', 'ar_AE'],
    fonts: ROUND,
    document: { watchlistsEnabled: true },
  },
};

/**
 * The names passed in, such as 'Manrope-Bold', have neither a path nor an extension.
 */
type GetFontUrl = (font: string) => string;

/**
 * Three fonts fill four settings, as the text font serves twice: CONDENSED gives Barlow-Regular
 * for both the secondary and the tertiary URL.
 */
export const fontSettings = ({ title, text, bold }: Fonts, getFontUrl: GetFontUrl) => ({
  PRIMARY_FONT_URL: getFontUrl(title),
  SECONDARY_FONT_URL: getFontUrl(text),
  SECONDARY_FONT_BOLD: getFontUrl(bold),
  TERTIARY_FONT_URL: getFontUrl(text),
});

export function realmLanguage(key: string, getFontUrl: GetFontUrl): RealmLanguage {
  // 'pt_PT' gives 'pt' and 'PT'. A key without an underscore leaves `region` empty, which still
  // satisfies the required string.
  const [language = '', region = ''] = key.split('_');
  // The realms' fonts have no Arabic glyphs.
  if (language !== 'ar') return { language, region };
  return {
    language,
    region,
    primaryFontUrl: getFontUrl('Cairo-Bold'),
    secondaryFontUrl: getFontUrl('Cairo-Regular'),
  };
}

/*
 * Turns font file names and language keys into realm document values, using the caller's
 * `getFontUrl` to make the URLs.
 */
import type { RealmLanguage } from './document';

/** Font file names. */
export interface Fonts {
  title: string;
  text: string;
  bold: string;
}

type GetFontUrl = (font: string) => string;

export const fontSettings = ({ title, text, bold }: Fonts, getFontUrl: GetFontUrl) => ({
  PRIMARY_FONT_URL: getFontUrl(title),
  SECONDARY_FONT_URL: getFontUrl(text),
  SECONDARY_FONT_BOLD: getFontUrl(bold),
  TERTIARY_FONT_URL: getFontUrl(text),
});

export function realmLanguage(key: string, getFontUrl: GetFontUrl): RealmLanguage {
  // 'ar_AE' gives 'ar' and 'AE'; a key without an underscore leaves `region` empty.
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

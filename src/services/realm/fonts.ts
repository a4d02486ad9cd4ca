import type { RealmDocument } from '@/config/realm';
import type { RealmFonts } from './types';

/** The name of a font, from the address of its file. */
export const getFontName = (url?: string) => url?.split('/').at(-1)?.replace('.ttf', '');

interface LanguageFontOptions {
  realmDataRaw: RealmDocument;
  languageCode: string;
  languageRegion: string;
  theme: { fonts: RealmFonts };
}

/** The fonts of a language: its own, else the realm's, else those of the theme. */
export function getLanguageFont({
  realmDataRaw: { realmLanguages, settings },
  languageCode,
  languageRegion,
  theme: { fonts },
}: LanguageFontOptions): RealmFonts {
  const own = realmLanguages?.find(
    ({ language, region }) => language === languageCode && region === languageRegion,
  );
  const primary = own?.primaryFontUrl;
  const secondary = own?.secondaryFontUrl || primary;
  const tertiary = own?.tertiaryFontUrl || secondary;

  const primaryUrl = primary || settings.PRIMARY_FONT_URL || fonts.primaryUrl;
  const secondaryUrl = secondary || settings.SECONDARY_FONT_URL || fonts.secondaryUrl;
  const secondaryBoldUrl = secondary || settings.SECONDARY_FONT_BOLD || fonts.secondaryBoldUrl;
  const tertiaryUrl = tertiary || settings.TERTIARY_FONT_URL || fonts.tertiaryUrl;
  return {
    primaryUrl,
    primaryName: getFontName(primaryUrl) ?? '',
    secondaryUrl,
    secondaryName: getFontName(secondaryUrl) ?? '',
    secondaryBoldUrl,
    secondaryBoldName: getFontName(secondaryBoldUrl) ?? '',
    tertiaryUrl,
    tertiaryName: getFontName(tertiaryUrl) ?? '',
  };
}

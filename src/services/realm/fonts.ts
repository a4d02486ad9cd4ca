import type { RealmDocument } from '@/config/realm';
import type { RealmFonts } from './types';

export const getFontName = (url?: string) => url?.split('/').at(-1)?.replace('.ttf', '');

interface LanguageFontOptions {
  realmDataRaw: RealmDocument;
  languageCode: string;
  languageRegion: string;
  theme: { fonts: RealmFonts };
}

/** Each font falls back from the language's to the realm's, and then to the theme's. */
export function getLanguageFont({
  realmDataRaw: { realmLanguages, settings },
  languageCode,
  languageRegion,
  theme: { fonts },
}: LanguageFontOptions): RealmFonts {
  const entry = realmLanguages?.find(
    ({ language, region }) => language === languageCode && region === languageRegion,
  );
  const primary = entry?.primaryFontUrl;
  const secondary = entry?.secondaryFontUrl || primary;
  const tertiary = entry?.tertiaryFontUrl || secondary;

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

import type { NavbarPositions } from '@/config/realm';

export interface RealmTheme {
  colors: RealmColors;
  fonts: RealmFonts;
  images: RealmImages;
  positions: { navbar?: NavbarPositions };
}

interface RealmColors {
  primary: string;
  secondary: string;
  tertiary: string;
  background: string;
  splashBackground: string;
  epg: string;
}

export interface RealmFonts {
  primaryUrl: string;
  primaryName: string;
  secondaryUrl: string;
  secondaryName: string;
  secondaryBoldUrl: string;
  secondaryBoldName: string;
  tertiaryUrl: string;
  tertiaryName: string;
}

interface RealmImages {
  appIcon?: string;
  cardThumbnail?: string;
  posterThumbnail?: string;
  sectionThumbnail?: string;
  landingBackground?: string;
  landingBackgroundWeb?: string;
  largeLogo?: string;
  logo?: string;
  longLogoForm?: string;
  loader?: string;
  playlistThumbnail?: string;
  splashScreen?: string;
}

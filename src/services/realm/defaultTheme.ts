import { settings } from '@/config/settings';
import type { RealmTheme } from './types';

const font = (name: string) => `${settings.assetUrl}/fonts/${name}.ttf`;

/** The fallback for values that the realm document leaves out. */
export const defaultTheme: RealmTheme = {
  colors: {
    primary: '#0076C0',
    secondary: '#FFFFFF',
    tertiary: '#272727',
    background: '#000000',
    splashBackground: '#000000',
    epg: '#10253D',
  },
  fonts: {
    primaryUrl: font('Roboto-Regular'),
    primaryName: 'Roboto-Regular',
    secondaryUrl: font('Roboto-Medium'),
    secondaryName: 'Roboto-Medium',
    secondaryBoldUrl: font('Roboto-Bold'),
    secondaryBoldName: 'Roboto-Bold',
    tertiaryUrl: font('RobotoCondensed-Bold'),
    tertiaryName: 'RobotoCondensed-Bold',
  },
  images: {},
  positions: {},
};

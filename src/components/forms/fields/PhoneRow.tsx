import type { ReactNode } from 'react';
import { View } from 'react-native';
import { countriesData } from '@/store/authentication/countriesData';
import { styles } from './styles';

/** "🇬🇧 +44", or undefined for an unknown country. */
export function getCallingCodeText(countryCode = '') {
  const country = countriesData[countryCode];
  return country && `${country.flag} +${country.countryCallingCode}`;
}

/** Lays out the calling code's box and the number's input. */
export const PhoneRow = ({ code, children }: { code: ReactNode; children: ReactNode }) => (
  <View style={styles.phoneRow}>
    <View style={styles.phoneCode}>{code}</View>
    <View style={styles.fill}>{children}</View>
  </View>
);

import { DeviceType, deviceType } from 'expo-device';
import { Platform } from 'react-native';
import { settings } from './settings';

/** The values that are fixed for the life of the process; a browser can take them from the URL. */
export interface StartupConfig {
  os: 'android' | 'ios';
  device: 'phone' | 'tablet';
  realm: string;
  /** Overrides the stored or configured API environment. */
  env?: string;
  /** Overrides the device's language with a key such as "es_ES". */
  language?: string;
  /** The page's query string, which is empty unless the build allows URL overrides. */
  query?: URLSearchParams;
}

export const startupConfig: StartupConfig = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  device: deviceType === DeviceType.TABLET ? 'tablet' : 'phone',
  realm: settings.build.VELK_REALM,
};

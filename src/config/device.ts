import { DeviceType, deviceType } from 'expo-device';
import { Platform } from 'react-native';
import { settings } from './settings';

/** What start-up has to know before anything else. On a device it is what the device is. */
export interface StartupConfig {
  os: 'android' | 'ios';
  device: 'phone' | 'tablet';
  realm: string;
  /** An API environment in place of the one that the device or the build would use. */
  env?: string;
  /** A language key such as "es_ES", in place of the device's own. */
  language?: string;
}

export const startupConfig: StartupConfig = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  device: deviceType === DeviceType.TABLET ? 'tablet' : 'phone',
  realm: settings.build.VELK_REALM,
};

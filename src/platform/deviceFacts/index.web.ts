import { startupConfig } from '@/config/device';
import { settings } from '@/config/settings';
import { storage } from '@/platform/storage';
import { readId } from '@/platform/storage/readId';
import type { DeviceFactsPort } from './types';

// Some browsers report a tag that Intl rejects, such as "en-US@posix".
function getLocale() {
  try {
    return new Intl.Locale((startupConfig.language ?? navigator.language).replace('_', '-'));
  } catch {
    return new Intl.Locale('en-US');
  }
}

const { baseName, language, region = '' } = getLocale();

/**
 * A browser exposes no hardware details, so those fields read "browser". The fields that need a format
 * of `Intl` are getters, because the first one loads the locale data and would delay the splash.
 */
export const deviceFacts: DeviceFactsPort = {
  facts: {
    appVersion: settings.build.VELK_VERSION,
    buildNumber: '1',
    bundleId: startupConfig.realm,
    brand: 'browser',
    model: 'browser',
    deviceId: 'browser',
    os: startupConfig.os === 'ios' ? 'iOS' : 'Android',
    osVersion: '',
    isTablet: startupConfig.device === 'tablet',
    country: region,
    locale: { languageCode: language, countryCode: region },
    get timezone() {
      return Intl.DateTimeFormat().resolvedOptions().timeZone;
    },
    get digitGroupingSeparator() {
      const parts = new Intl.NumberFormat(baseName).formatToParts(1234567);
      return parts.find(({ type }) => type === 'group')?.value ?? '';
    },
  },
  deviceName: async () => `${startupConfig.device} in a browser`,
  hasSystemFeature: async name =>
    name === 'android.software.picture_in_picture' && document.pictureInPictureEnabled,
  isEmulator: async () => false,
  manufacturer: async () => 'browser',
  uniqueId: () => readId(storage, 'deviceId'),
};

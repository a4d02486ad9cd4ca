import { startRecord } from '@/config/device';
import { settings } from '@/config/settings';
import { generatedId } from './generatedId';
import type { DeviceFactsPort } from './types';

const languageKey = (startRecord.language ?? navigator.language).replace('_', '-');
const { language, region = '' } = new Intl.Locale(languageKey);
const grouping = new Intl.NumberFormat(languageKey)
  .formatToParts(1234567)
  .find(({ type }) => type === 'group');

/** What the browser cannot know about the hardware is said of the browser. */
export const deviceFacts: DeviceFactsPort = {
  facts: {
    appVersion: settings.build.VELK_VERSION,
    buildNumber: '1',
    bundleId: startRecord.realm,
    brand: 'browser',
    model: 'browser',
    deviceId: 'browser',
    os: startRecord.os === 'ios' ? 'iOS' : 'Android',
    osVersion: '',
    isTablet: startRecord.device === 'tablet',
    country: region,
    locale: { languageCode: language, countryCode: region },
    timezone: Intl.DateTimeFormat().resolvedOptions().timeZone,
    digitGroupingSeparator: grouping?.value ?? '',
    hasNotch: false,
    bottomInset: 0,
  },
  deviceName: async () => `${startRecord.device} in a browser`,
  hasSystemFeature: async name =>
    name === 'android.software.picture_in_picture' && document.pictureInPictureEnabled,
  isEmulator: async () => false,
  manufacturer: async () => 'browser',
  uniqueId: generatedId,
};

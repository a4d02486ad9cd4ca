import { deviceFacts } from '@/platform/deviceFacts';
import { storage } from '@/platform/storage';
import { readId } from '@/platform/storage/readId';

const { facts } = deviceFacts;

/** The fields listed after `init` hold placeholders until it has run. */
export const DeviceInfo = {
  appVersion: facts.appVersion,
  buildNumber: facts.buildNumber,
  bundleId: facts.bundleId,
  brand: facts.brand,
  model: facts.model,
  /** Identifies the hardware model; `uuid` identifies this device. */
  deviceID: facts.deviceId,
  os: facts.os,
  osVersion: facts.osVersion,
  isTablet: facts.isTablet,
  deviceCountry: facts.country,
  deviceLocale: facts.locale ? `${facts.locale.languageCode}_${facts.locale.countryCode}` : '',
  /** A getter, because reading it at launch would delay a browser's splash. */
  get timezone() {
    return facts.timezone;
  },

  async init() {
    DeviceInfo.deviceName = await deviceFacts.deviceName();
    DeviceInfo.isAndroidPipSupported = await deviceFacts.hasSystemFeature(
      'android.software.picture_in_picture',
    );
    DeviceInfo.isEmulator = await deviceFacts.isEmulator();
    DeviceInfo.manufacturer = await deviceFacts.manufacturer();
    DeviceInfo.uuid = await deviceFacts.uniqueId();
    DeviceInfo.anonymousId = await readId(storage, 'anonymousId');
  },

  deviceName: '',
  isAndroidPipSupported: false,
  isEmulator: false,
  manufacturer: '',
  uuid: '',
  /** Identifies a signed-out user to analytics, only for as long as the app is installed. */
  anonymousId: '',
};

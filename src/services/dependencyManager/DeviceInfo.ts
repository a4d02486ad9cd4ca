import { deviceFacts } from '@/platform/deviceFacts';

const { facts } = deviceFacts;

/** The facts of the device. Those below `init` are known once it has run. */
export const DeviceInfo = {
  appVersion: facts.appVersion,
  buildNumber: facts.buildNumber,
  bundleId: facts.bundleId,
  brand: facts.brand,
  model: facts.model,
  /** Of the hardware model: all devices of one model share it. `uuid` is that of this device. */
  deviceID: facts.deviceId,
  os: facts.os,
  osVersion: facts.osVersion,
  isTablet: facts.isTablet,
  deviceCountry: facts.country,
  deviceLocale: facts.locale ? `${facts.locale.languageCode}_${facts.locale.countryCode}` : '',
  timezone: facts.timezone,

  async init() {
    DeviceInfo.deviceName = await deviceFacts.deviceName();
    DeviceInfo.isAndroidPipSupported = await deviceFacts.hasSystemFeature(
      'android.software.picture_in_picture',
    );
    DeviceInfo.isEmulator = await deviceFacts.isEmulator();
    DeviceInfo.manufacturer = await deviceFacts.manufacturer();
    DeviceInfo.uuid = await deviceFacts.uniqueId();
  },

  deviceName: '',
  isAndroidPipSupported: false,
  isEmulator: false,
  manufacturer: '',
  uuid: '',
};

/*
 * Registers the device for push messages by sending its token with a description of the device and
 * the app. The device's uuid is part of the URL, so a repeated registration goes to the same
 * address. The answer is returned without a schema check.
 */
import { DependencyManager, DeviceInfo, http } from '@/services/dependencyManager';
import { isIos } from '@/services/utilities';
import { path } from './endPoints';

interface DevicePushRegistration {
  deviceName: string;
  deviceModel: string;
  deviceToken: string;
  deviceType: 'MOBILE' | 'TABLET';
  /**
   * Whatever `isIos` does not claim is sent as ANDROID.
   */
  platformType: 'ANDROID' | 'IOS';
  /**
   * Undefined as long as there is no dependency manager instance.
   */
  appName?: string;
  metaData: Record<string, string>;
  guestUserRefreshToken?: string;
}

function buildRegistration(
  deviceToken: string,
  guestUserRefreshToken?: string,
): DevicePushRegistration {
  // The device details are read on each call and not at import, so a later registration sends what
  // `DeviceInfo` holds by then.
  const { appVersion, brand, buildNumber, bundleId, deviceCountry, deviceID } = DeviceInfo;
  const { deviceLocale, manufacturer, os, osVersion, timezone } = DeviceInfo;
  return {
    deviceName: DeviceInfo.deviceName,
    deviceModel: DeviceInfo.model,
    deviceToken,
    deviceType: DeviceInfo.isTablet ? 'TABLET' : 'MOBILE',
    platformType: isIos() ? 'IOS' : 'ANDROID',
    appName: DependencyManager.getInstance()?.appSettings.displayName,
    metaData: {
      appVersion,
      brand,
      buildNumber,
      bundleId,
      deviceCountry,
      deviceID,
      deviceLocale,
      manufacturer,
      os,
      osVersion,
      timezone,
    },
    guestUserRefreshToken,
  };
}

export const PushApi = {
  /** Registers this device for push messages. The refresh token identifies a guest. */
  registerDevice: (deviceToken: string, guestUserRefreshToken?: string) =>
    http().put(
      path('/device/FIREBASE', DeviceInfo.uuid),
      buildRegistration(deviceToken, guestUserRefreshToken),
    ),
};

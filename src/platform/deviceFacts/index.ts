/*
 * Collects the device facts from Expo's modules. The `facts` are read once, when this module
 * loads, while the methods look theirs up on each call. Most text that the device does not report
 * becomes an empty string, so readers need a null check only for `locale`.
 */
import {
  applicationId,
  getAndroidId,
  getIosIdForVendorAsync,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application';
import * as Device from 'expo-device';
import { getCalendars, getLocales } from 'expo-localization';
import { Platform } from 'react-native';
import { startupConfig } from '@/config/device';
import { storage } from '@/platform/storage';
import { readId } from '@/platform/storage/readId';
import type { DeviceFactsPort } from './types';

/**
 * An empty list leaves `preferred` undefined, and then the country is empty, the locale is null
 * and the separator is a comma.
 */
const [preferred] = getLocales();

export const deviceFacts: DeviceFactsPort = {
  facts: {
    appVersion: nativeApplicationVersion ?? '',
    buildNumber: nativeBuildVersion ?? '',
    bundleId: applicationId ?? '',
    brand: Device.brand ?? '',
    model: Device.modelName ?? '',
    deviceId: Device.modelId ?? Device.designName ?? '',
    os: Device.osName ?? '',
    osVersion: Device.osVersion ?? '',
    isTablet: startupConfig.device === 'tablet',
    country: preferred?.regionCode ?? '',
    locale: preferred?.languageCode
      ? { languageCode: preferred.languageCode, countryCode: preferred.regionCode ?? '' }
      : null,
    timezone: getCalendars()[0]?.timeZone ?? '',
    digitGroupingSeparator: preferred?.digitGroupingSeparator ?? ',',
  },
  deviceName: async () => Device.deviceName ?? Device.modelName ?? '',
  hasSystemFeature: name => Device.hasPlatformFeatureAsync(name),
  isEmulator: async () => !Device.isDevice,
  manufacturer: async () => Device.manufacturer ?? '',
  // `||` instead of `??` lets an empty platform ID, as well as null, fall through to `readId`.
  uniqueId: async () =>
    (Platform.OS === 'android' ? getAndroidId() : await getIosIdForVendorAsync()) ||
    readId(storage, 'deviceId'),
};

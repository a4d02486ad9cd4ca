/*
 * Derives from the shared `VENDORS` table which native packages a project with all vendors should
 * contain on each platform, and the options that turn them all on. A vendor added to the table is
 * picked up here without changes.
 */
import { VENDORS } from '../../scripts/native/vendors';
import type { Platform } from './project';

const ANDROID_ONLY = [
  'react-native-android-widget',
  '@invertase/react-native-apple-authentication',
];
const IOS_ONLY = VENDORS.loopback.packages;

export const vendorPackages = Object.values(VENDORS).flatMap(vendor => vendor.packages);

/**
 * Drops the packages that belong to the other platform alone.
 */
export const getExpectedVendors = (platform: Platform) =>
  vendorPackages.filter(name => !(platform === 'android' ? IOS_ONLY : ANDROID_ONLY).includes(name));

/** The options of a project with every vendor on. */
export const everyVendor = {
  realm: 'vlk.kestsul',
  switches: Object.values(VENDORS).flatMap(vendor => vendor.switches),
  credentials: {
    'google-services.json': '{}',
    'GoogleService-Info.plist': '<plist version="1.0"><dict></dict></plist>',
    'facebook.json': '{ "appId": "1234", "clientToken": "token" }',
    'google-sign-in.json': '{ "iosClientId": "5678.apps.googleusercontent.com" }',
  },
};

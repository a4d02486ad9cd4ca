import { Platform } from 'react-native';
import { check, openSettings, PERMISSIONS, request } from 'react-native-permissions';
import type { PermissionsPort } from './types';

const nativePermissions = {
  calendar: Platform.select({
    ios: PERMISSIONS.IOS.CALENDARS,
    default: PERMISSIONS.ANDROID.READ_CALENDAR,
  }),
};

export const permissions: PermissionsPort = {
  check: permission => check(nativePermissions[permission]),
  request: permission => request(nativePermissions[permission]),
  openAppSettings: () => openSettings(),
};

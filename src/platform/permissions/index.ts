import { Platform } from 'react-native';
import { check, openSettings, PERMISSIONS, request } from 'react-native-permissions';
import type { PermissionsPort } from './types';

const system = {
  calendar: Platform.select({
    ios: PERMISSIONS.IOS.CALENDARS,
    default: PERMISSIONS.ANDROID.WRITE_CALENDAR,
  }),
};

export const permissions: PermissionsPort = {
  check: permission => check(system[permission]),
  request: permission => request(system[permission]),
  openAppSettings: () => openSettings(),
};

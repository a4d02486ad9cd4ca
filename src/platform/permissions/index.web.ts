import type { PermissionsPort } from './types';

// In a browser the calendar is the app's own dialog, which needs no permission.
export const permissions: PermissionsPort = {
  check: async () => 'granted',
  request: async () => 'granted',
  openAppSettings: async () => {},
};

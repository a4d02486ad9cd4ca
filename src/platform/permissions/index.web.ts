import type { PermissionsPort } from './types';

// The calendar of the browser build is a dialog of our own, which needs nobody's leave.
export const permissions: PermissionsPort = {
  check: async () => 'granted',
  request: async () => 'granted',
  openAppSettings: async () => {},
};

import type { Permission, PermissionState, PermissionsPort } from './types';

interface ScriptedPermissions extends PermissionsPort {
  states: Record<Permission, PermissionState>;
  /** The result of the next permission request. */
  requestResult: PermissionState;
  settingsOpened: number;
}

export const permissions: ScriptedPermissions = {
  states: { calendar: 'denied' },
  requestResult: 'granted',
  settingsOpened: 0,
  check: async permission => permissions.states[permission],
  async request(permission) {
    permissions.states[permission] = permissions.requestResult;
    return permissions.requestResult;
  },
  async openAppSettings() {
    permissions.settingsOpened++;
  },
};

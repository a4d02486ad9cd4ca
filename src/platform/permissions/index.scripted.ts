import type { Permission, PermissionState, PermissionsPort } from './types';

interface ScriptedPermissions extends PermissionsPort {
  held: Record<Permission, PermissionState>;
  /** What the user says when asked. */
  answer: PermissionState;
  settingsOpened: number;
}

export const permissions: ScriptedPermissions = {
  held: { calendar: 'denied' },
  answer: 'granted',
  settingsOpened: 0,
  check: async permission => permissions.held[permission],
  async request(permission) {
    permissions.held[permission] = permissions.answer;
    return permissions.answer;
  },
  async openAppSettings() {
    permissions.settingsOpened++;
  },
};

export type Permission = 'calendar';
/** A `denied` permission can be requested; a `blocked` one is granted only in the system settings. */
export type PermissionState = 'blocked' | 'denied' | 'granted';

export interface PermissionsPort {
  check(permission: Permission): Promise<PermissionState>;
  request(permission: Permission): Promise<PermissionState>;
  openAppSettings(): Promise<void>;
}

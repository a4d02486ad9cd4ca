export type Permission = 'calendar';
export type PermissionState = 'unavailable' | 'limited' | 'blocked' | 'denied' | 'granted';

export interface PermissionsPort {
  check(permission: Permission): Promise<PermissionState>;
  request(permission: Permission): Promise<PermissionState>;
  openAppSettings(): Promise<void>;
}

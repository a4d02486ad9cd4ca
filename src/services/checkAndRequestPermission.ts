import { permissions } from '@/platform/permissions';
import type { Permission } from '@/platform/permissions/types';
import { callChangePermissionAlert } from './alerts';

/**
 * Resolves to whether the permission is granted, requesting it if possible.
 * `title` is the translated title of the alert for a blocked permission.
 */
export async function checkAndRequestPermission(permission: Permission, title: string) {
  const state = await permissions.check(permission);
  if (state === 'blocked') callChangePermissionAlert(title);
  if (state !== 'denied') return state === 'granted';
  return (await permissions.request(permission)) === 'granted';
}

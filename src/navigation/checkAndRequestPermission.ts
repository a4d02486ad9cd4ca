import { permissions } from '@/platform/permissions';
import type { Permission } from '@/platform/permissions/types';
import { callChangePermissionAlert } from '@/services/alerts';
import { getLabel } from '@/services/translations';
import { showToast } from './overlays';

/**
 * Resolves to whether the permission is granted, requesting it if possible.
 * `title` is the translated title of the alert for a blocked permission.
 */
export async function checkAndRequestPermission(permission: Permission, title: string) {
  switch (await permissions.check(permission)) {
    case 'granted':
      return true;
    case 'denied':
      return (await permissions.request(permission)) === 'granted';
    case 'blocked':
      callChangePermissionAlert(title);
      return false;
    default:
      showToast(getLabel('permissionUnavailable'), 'LONG');
      return false;
  }
}

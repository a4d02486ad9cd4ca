import { type DevicePermissions, deviceFrame } from '@/platform/deviceFrame';

/** Without the device page there is no system to prompt, so every permission is granted. */
export const devicePermissions: DevicePermissions = deviceFrame?.permissions ?? {
  status: () => 'granted',
  request: async () => 'granted',
};

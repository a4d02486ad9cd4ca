/*
 * Asks the device frame about the tracking permission when the configured system is iOS, and
 * reports it as unavailable for other systems.
 */
import { startupConfig } from '@/config/device';
import { devicePermissions } from '@/platform/deviceFrame';
import type { TrackingPermissionPort } from './types';

const isIos = startupConfig.os === 'ios';

export const trackingPermission: TrackingPermissionPort = {
  status: async () => (isIos ? devicePermissions.status('tracking') : 'unavailable'),
  request: async () => (isIos ? devicePermissions.request('tracking') : 'unavailable'),
};

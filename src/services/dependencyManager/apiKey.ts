import { startupConfig } from '@/config/device';
import { settings } from '@/config/settings';
import { DeviceInfo } from './DeviceInfo';

/** The backend expects a different key for each platform and form factor. */
export function apiKey() {
  const { keys } = settings.api;
  const platform = startupConfig.os === 'ios' ? 'IOS' : 'ANDROID';
  return keys[`${platform}_${DeviceInfo.isTablet ? 'TABLET' : 'PHONE'}`] || keys.IOS_PHONE;
}

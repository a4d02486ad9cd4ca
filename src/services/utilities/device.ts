import { startupConfig } from '@/config/device';
import { getEnvVar } from '@/config/environment';
import { appWindow } from '@/platform/window';
import { hasNotch } from '@/platform/window/insets';

export const isIos = () => startupConfig.os === 'ios';
export const isAndroid = () => startupConfig.os === 'android';
export const isTablet = startupConfig.device === 'tablet';

/** End-to-end builds suppress prompts that would interrupt a test. */
export const isE2E = () => Boolean(getEnvVar('E2E_ENABLED'));

type DeviceType = 'mobile' | 'iPhoneX' | 'tablet';

/** "iPhoneX" is every iPhone with a notch. */
export function getDeviceType(): DeviceType {
  if (isIos() && hasNotch()) return 'iPhoneX';
  return isTablet ? 'tablet' : 'mobile';
}

/** Picks this device's style from up to three, keyed by device type. */
export function setDeviceStyle<Style extends object>(
  styles: Partial<Record<DeviceType, Style>>,
): Style | Record<string, never> {
  const count = Object.keys(styles).length;
  return (count <= 3 && styles[getDeviceType()]) || {};
}

/** A tablet is always measured in landscape. */
const getDeviceSize = () => {
  const { width, height } = appWindow.size();
  return isTablet
    ? { width: Math.max(width, height), height: Math.min(width, height) }
    : { width, height };
};
export const getDeviceWidth = () => getDeviceSize().width;
export const getDeviceHeight = () => getDeviceSize().height;

/** Images are 16:9. */
export const getImageHeight = (width: number) => (9 * width) / 16;

export const getTopMarginForPlatform = () => (isIos() && !hasNotch() ? 20 : 0);

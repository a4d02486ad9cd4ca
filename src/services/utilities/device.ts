import { startupConfig } from '@/config/device';
import { getEnvVar } from '@/config/environment';
import { deviceFacts } from '@/platform/deviceFacts';
import { appWindow } from '@/platform/window';

export const isIos = () => startupConfig.os === 'ios';
export const isAndroid = () => startupConfig.os === 'android';
export const isTablet = startupConfig.device === 'tablet';

/** A build for end-to-end tests, which are not to be interrupted. */
export const isE2E = () => Boolean(getEnvVar('E2E_ENABLED'));

type DeviceType = 'mobile' | 'iPhoneX' | 'tablet';

/** "iPhoneX" is every iPhone with a notch. */
export function getDeviceType(): DeviceType {
  if (isIos() && deviceFacts.facts.hasNotch) return 'iPhoneX';
  return isTablet ? 'tablet' : 'mobile';
}

/** The style for this device, out of one to three that are named by the device's type. */
export function setDeviceStyle<Style extends object>(
  styles: Partial<Record<DeviceType, Style>>,
): Style | Record<string, never> {
  const count = Object.keys(styles).length;
  return (count <= 3 && styles[getDeviceType()]) || {};
}

/** A tablet is measured as it lies, whichever way it is held. */
const sides = () => {
  const { width, height } = appWindow.size();
  return isTablet
    ? { width: Math.max(width, height), height: Math.min(width, height) }
    : { width, height };
};
export const getDeviceWidth = () => sides().width;
export const getDeviceHeight = () => sides().height;

/** Pictures are 16 to 9. */
export const getImageHeight = (width: number) => (9 * width) / 16;

export const getTopMarginForPlatform = () => (isIos() && !deviceFacts.facts.hasNotch ? 20 : 0);

import { Screens } from '@/config/screens';
import { alert } from '@/platform/alert';
import { getLabel } from '@/services/translations/labels';
import { lateBound } from '@/utils/lateBound';
import type { ResponseMiddleware } from './types';

export const logOut = lateBound<() => Promise<void>>('logOut');
export const isVpnAllowed = lateBound<() => boolean>('isVpnAllowed');
/** The name of the screen that appeared last. */
export const getCurrentScreen = lateBound<() => string>('getCurrentScreen');

/** Where the backend sees the device's address, told in a header of its answers. */
const OUTSIDE_REGION = 'outside-region';
const OutsideRegionValues = { OUTSIDE: 'OUTSIDE', INSIDE: 'INSIDE', VPN: 'VPN' } as const;

const signInScreens: string[] = [Screens.LOGIN, Screens.NEW_LOGIN];
let isAlertUp = false;

export const vpnBlockingMiddleWare: ResponseMiddleware = next => answer => {
  if (answer.response.headers.get(OUTSIDE_REGION) === OutsideRegionValues.VPN) {
    showVPNBlockingMessage();
  }
  return next(answer);
};

export function showVPNBlockingMessage() {
  if (isAlertUp || isVpnAllowed() || !signInScreens.includes(getCurrentScreen())) return;
  isAlertUp = true;
  showVpnAlert();
}

export function showVpnAlert() {
  const ok = { text: getLabel('ok').toUpperCase(), onPress: vpnErrorCallback };
  alert('', getLabel('vpnErrorMessage'), [ok], { cancelable: false });
}

export function vpnErrorCallback() {
  isAlertUp = false;
  return logOut();
}

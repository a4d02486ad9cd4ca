/*
 * Shows an alert that can only be left through its button, which then logs the user out; a flag
 * shared by the module keeps repeated calls from stacking alerts.
 */
import { Screens } from '@/config/screens';
import { NavigationState } from '@/navigation/NavigationState';
import { alert } from '@/platform/alert';
import { DependencyManager } from '@/services/dependencyManager';
import { getLabel } from '@/services/translations';
import { auth } from './auth';

let isAlertVisible = false;

/** Blocks sign-in over a VPN, unless the realm allows it. */
export function showVPNBlockingMessage() {
  // Only an explicit `true` allows a VPN: without a manager or realm data it counts as forbidden.
  const isAllowed = DependencyManager.getInstance()?.realmService.dataRaw?.vpnAllowed === true;
  const screen = NavigationState.componentName;
  const isSigningIn = screen === Screens.LOGIN || screen === Screens.NEW_LOGIN;
  if (isAlertVisible || isAllowed || !isSigningIn) return;
  isAlertVisible = true;
  showVpnAlert();
}

/**
 * Neither reads nor raises the flag, so a direct call shows an alert even when one is open.
 */
export function showVpnAlert() {
  const ok = { text: getLabel('ok').toUpperCase(), onPress: vpnErrorCallback };
  alert('', getLabel('vpnErrorMessage'), [ok], { cancelable: false });
}

export function vpnErrorCallback() {
  isAlertVisible = false;
  return auth().logOut();
}

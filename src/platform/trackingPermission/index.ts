import {
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import { AppState, Platform } from 'react-native';
import type { TrackingPermissionPort } from './types';

const whenActive = () =>
  new Promise<void>(resolve => {
    if (AppState.currentState === 'active') return resolve();
    const subscription = AppState.addEventListener('change', state => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });

// The library reports "granted" on Android, which has no such permission.
export const trackingPermission: TrackingPermissionPort = {
  async status() {
    if (Platform.OS !== 'ios') return 'unavailable';
    return (await getTrackingPermissionsAsync()).status;
  },
  async request() {
    if (Platform.OS !== 'ios') return 'unavailable';
    // iOS drops the request while the app is in the background or behind another prompt.
    await whenActive();
    return (await requestTrackingPermissionsAsync()).status;
  },
};

import {
  getCalendarPermissionsAsync,
  type PermissionResponse,
  requestCalendarPermissionsAsync,
} from 'expo-calendar/legacy';
import { Linking } from 'react-native';
import type { PermissionState, PermissionsPort } from './types';

function toState({ granted, canAskAgain }: PermissionResponse): PermissionState {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

export const permissions: PermissionsPort = {
  check: async () => toState(await getCalendarPermissionsAsync()),
  request: async () => toState(await requestCalendarPermissionsAsync()),
  openAppSettings: () => Linking.openSettings(),
};

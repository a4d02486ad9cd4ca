/*
 * Checks that the device adapter prompts on iOS alone, and that a request made in the background
 * waits until the app is active.
 */
import { AppState, Platform } from 'react-native';
import type { TrackingPermissionPort } from './types';

const mockRequest = jest.fn(async () => ({ status: 'granted' }));
jest.mock('expo-tracking-transparency', () => ({ requestTrackingPermissionsAsync: mockRequest }));

// The extension selects the device adapter instead of the scripted one.
const { trackingPermission } = jest.requireActual<{ trackingPermission: TrackingPermissionPort }>(
  './index.ts',
);

test('only iOS prompts, and not before the app is active', async () => {
  AppState.currentState = 'background';
  const result = trackingPermission.request();
  // Lets promise callbacks that are already queued run first, so that a prompt shown too early is
  // noticed.
  await new Promise(setImmediate);
  expect(mockRequest).not.toHaveBeenCalled();

  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener('active');
  expect(await result).toBe(Platform.OS === 'ios' ? 'granted' : 'unavailable');
});

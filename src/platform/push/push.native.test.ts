import { Platform } from 'react-native';
import type { PushPort } from './types';

const mockNotifications = {
  DEFAULT_ACTION_IDENTIFIER: 'tap',
  AndroidImportance: { HIGH: 6 },
  IosAuthorizationStatus: { AUTHORIZED: 2 },
  setNotificationHandler: jest.fn(),
  getPermissionsAsync: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(),
  setNotificationChannelAsync: jest.fn(),
  scheduleNotificationAsync: jest.fn(),
};
jest.mock('expo-notifications', () => mockNotifications);
const mockFirebase = {
  getMessaging: () => ({}),
  getInitialNotification: jest.fn(),
  onNotificationOpenedApp: jest.fn(),
};
jest.mock('@react-native-firebase/messaging', () => mockFirebase);

const { push } = jest.requireActual<{ push: PushPort }>('./adapter.firebase');
const [{ handleNotification }] = mockNotifications.setNotificationHandler.mock.calls[0];

const REMOTE = { type: 'push' };
const notification = (identifier: string, trigger: object | null = null) => ({
  request: { identifier, trigger, content: { data: { url: identifier } } },
});
const tap = (...args: Parameters<typeof notification>) => ({
  actionIdentifier: 'tap',
  notification: notification(...args),
});

test.each([
  [{ granted: true }, true],
  [{ granted: false }, false],
  [{ granted: true, ios: { status: 2 } }, true],
  [{ granted: true, ios: { status: 3 } }, false],
])('the permission %j counts as %p', async (status, expected) => {
  mockNotifications.getPermissionsAsync.mockResolvedValue(status);
  expect(await push.hasPermission()).toBe(expected);
});

test('a foreground message shows once, as the local notification', async () => {
  await push.displayNotification({ title: 'Goal', channelId: 'default' });
  expect(mockNotifications.scheduleNotificationAsync).toHaveBeenCalledWith({
    content: { title: 'Goal' },
    trigger: Platform.OS === 'android' ? { channelId: 'default' } : null,
  });
  expect((await handleNotification(notification('a'))).shouldShowBanner).toBe(true);
  expect((await handleNotification(notification('b', REMOTE))).shouldShowBanner).toBe(false);
});

test('a tap on a local notification is reported once, also when it launched the app', async () => {
  const onPress = jest.fn();
  push.onNotificationPressed(onPress);
  const [respond] = mockNotifications.addNotificationResponseReceivedListener.mock.calls[0];

  mockNotifications.getLastNotificationResponse.mockReturnValue(tap('launch'));
  expect(await push.getInitialNotification()).toEqual({ data: { url: 'launch' } });
  for (const response of [tap('launch'), tap('remote', REMOTE), tap('later')]) respond(response);
  expect(onPress.mock.calls).toEqual([[{ data: { url: 'later' } }]]);

  mockNotifications.getLastNotificationResponse.mockReturnValue(tap('later'));
  expect(await push.getInitialNotification()).toBeNull();
});

test('a tap from the background does not come back as the initial notification', async () => {
  const onOpened = jest.fn();
  push.onNotificationOpenedApp(onOpened);
  const [, open] = mockFirebase.onNotificationOpenedApp.mock.calls[0];

  open({ messageId: 'warm' });
  mockFirebase.getInitialNotification.mockResolvedValueOnce({ messageId: 'warm' });
  expect(await push.getInitialNotification()).toBeNull();

  mockFirebase.getInitialNotification.mockResolvedValueOnce({ messageId: 'cold' });
  expect(await push.getInitialNotification()).toEqual({ messageId: 'cold' });
  open({ messageId: 'cold' });
  expect(onOpened.mock.calls).toEqual([[{ messageId: 'warm' }]]);
});

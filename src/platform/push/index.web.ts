import { deviceFrame, devicePermissions } from '@/platform/deviceFrame';
import type { LoadPush, PushPort } from './types';

const notifications = deviceFrame?.notifications;

const listenTo =
  (event: 'message' | 'opened' | 'pressed'): PushPort['onMessage'] =>
  listener =>
    notifications?.on(event, listener) ?? (() => {});

/** The device page sends the messages and shows the notifications; without it none arrives. */
const standIn: PushPort = {
  hasPermission: async () => devicePermissions.status('notifications') === 'granted',
  requestPermission: async () => (await devicePermissions.request('notifications')) === 'granted',
  getToken: async () => 'stand-in-push-token',
  getInitialNotification: async () => notifications?.getLaunchMessage() ?? null,
  onNotificationOpenedApp: listenTo('opened'),
  onMessage: listenTo('message'),
  createChannel: async () => {},
  displayNotification: async ({ title, body, data }) =>
    notifications?.display({ notification: { title, body }, data }),
  onNotificationPressed: listenTo('pressed'),
};

export const loadPush: LoadPush = async () => standIn;

import * as Firebase from '@react-native-firebase/messaging';
import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import type { PushMessage, PushPort } from './types';

const messaging = Firebase.getMessaging();

// Both libraries see a remote message. Firebase alone handles it, or it would show and open twice.
const isLocal = ({ request: { trigger } }: Notifications.Notification) =>
  !(trigger && 'type' in trigger && trigger.type === 'push');

Notifications.setNotificationHandler({
  async handleNotification(notification) {
    const show = isLocal(notification);
    // Android shows no banner for a silent notification.
    return {
      shouldShowBanner: show,
      shouldShowList: show,
      shouldPlaySound: show,
      shouldSetBadge: false,
    };
  },
});

/** Both libraries report a tap to their listener and also keep it as the initial notification. */
const tappedIds = new Set<string>();

function isFirstReport(id?: string) {
  if (id && tappedIds.has(id)) return false;
  if (id) tappedIds.add(id);
  return true;
}

const takeRemoteTap = (message: Firebase.RemoteMessage | null) =>
  message && isFirstReport(message.messageId) ? message : null;

function takePress(response: Notifications.NotificationResponse | null): PushMessage | null {
  if (response?.actionIdentifier !== Notifications.DEFAULT_ACTION_IDENTIFIER) return null;
  const { identifier, content } = response.notification.request;
  return isLocal(response.notification) && isFirstReport(identifier)
    ? { data: content.data }
    : null;
}

const isAuthorised = ({ granted, ios }: Notifications.NotificationPermissionsStatus) =>
  ios ? ios.status === Notifications.IosAuthorizationStatus.AUTHORIZED : granted;

export const push: PushPort = {
  // Firebase's own request never shows the prompt of Android 13 and later.
  hasPermission: async () => isAuthorised(await Notifications.getPermissionsAsync()),
  requestPermission: async () => isAuthorised(await Notifications.requestPermissionsAsync()),
  getToken: () => Firebase.getToken(messaging),

  // A local notification outlives the process, so it can launch the app too.
  getInitialNotification: async () =>
    takeRemoteTap(await Firebase.getInitialNotification(messaging)) ??
    takePress(Notifications.getLastNotificationResponse()),
  onNotificationOpenedApp: listener =>
    Firebase.onNotificationOpenedApp(messaging, message => {
      if (takeRemoteTap(message)) listener(message);
    }),
  onMessage: listener => Firebase.onMessage(messaging, listener),

  async createChannel({ id, name }) {
    if (Platform.OS !== 'android') return;
    const importance = Notifications.AndroidImportance.HIGH;
    await Notifications.setNotificationChannelAsync(id, { name, importance });
  },
  async displayNotification({ channelId, ...content }) {
    const trigger = Platform.OS === 'android' ? { channelId } : null;
    await Notifications.scheduleNotificationAsync({ content, trigger });
  },
  onNotificationPressed(listener) {
    const subscription = Notifications.addNotificationResponseReceivedListener(response => {
      const message = takePress(response);
      if (message) listener(message);
    });
    return () => subscription.remove();
  },
};

import { PushApi } from '@/api/push';
import { AuthenticationManager } from '@/auth';
import { AvailabilityState } from '@/config/realm';
import { crashReporter } from '@/platform/crashReporter';
import { loadPush } from '@/platform/push';
import type { PushMessage, PushPort } from '@/platform/push/types';
import { AsyncStorageProvider, DependencyManager, StorageKeys } from '@/services/dependencyManager';
import { LoggerMessageLevels, LoggerService } from '@/services/logger';
import { summarizeError } from '@/services/summarizeError';
import { trackUser } from '@/store/session/trackUser';
import * as s from '@/utils/schema';
import { DeepLinkManager } from './links';

const FirebaseTokenRequestStatus = { FAILED: 'failed', SUCCESS: 'success' } as const;
/** firebase.json names it too, for the messages that Android shows by itself. */
const CHANNEL = { id: 'default', name: 'default_notification_channel' };

const linkSchema = s.object({ data: s.object({ url: s.string }) });
const contentSchema = s.object({
  notification: s.optional(s.object({ title: s.optional(s.string), body: s.optional(s.string) })),
  data: s.optional(s.anyObject),
});

const storage = new AsyncStorageProvider();
/** Undefined in a build without push messaging, where every operation does nothing. */
let push: PushPort | undefined;
let isInitialNotificationConsumed = false;
let unsubscribes: (() => void)[] = [];

/** Registers the device for push messages, shows them in the foreground and opens their links. */
export const PushNotificationManager = {
  async init() {
    push ??= await loadPush();
    await push?.createChannel(CHANNEL);
  },

  /** Requests the permission if needed, and registers the device once it is granted. */
  async checkPermission() {
    const availability = DependencyManager.getInstance()?.appSettings.enablePushNotifications;
    if (!push || availability === AvailabilityState.DISABLED) return;
    if ((await push.hasPermission()) || (await push.requestPermission())) await handleToken(push);
  },

  /** Also makes the first attempt after an installation. */
  async handleFailedTokenRegistrations() {
    if (!push) return;
    const status = await storage.get(StorageKeys.FIREBASE_TOKEN_REQUEST_STATUS);
    if (status !== FirebaseTokenRequestStatus.SUCCESS) {
      await PushNotificationManager.checkPermission();
    }
  },

  /** Opens the link of the notification that launched the app, once per process. */
  async handleInitialNotification() {
    const url = getUrl(await push?.getInitialNotification());
    if (!url || isInitialNotificationConsumed) return;
    isInitialNotificationConsumed = true;
    await DeepLinkManager.handleLink(url, true);
  },

  /** Replaces any earlier listeners, so that one tap opens its link once. */
  createListeners() {
    if (!push) return;
    PushNotificationManager.removeEventListeners();
    unsubscribes = [
      push.onNotificationOpenedApp(reportingFailure(openLink)),
      push.onMessage(reportingFailure(onDisplayNotification)),
      push.onNotificationPressed(reportingFailure(openLink)),
    ];
  },

  removeEventListeners() {
    for (const unsubscribe of unsubscribes.splice(0)) unsubscribe();
  },
};

async function handleToken(messaging: PushPort) {
  const token = await messaging.getToken().catch(error => {
    LoggerService.logMessage({
      message: 'PushnotificationManager:getToken:Error',
      stackTrace: JSON.stringify(summarizeError(error)),
      level: LoggerMessageLevels.WARN,
    });
  });
  if (token) await registerToken(token);
}

async function registerToken(token: string) {
  const { FIREBASE_TOKEN, FIREBASE_TOKEN_REQUEST_STATUS } = StorageKeys;
  const isSameUser = trackUser();
  try {
    const { tokens, isGuest } = await AuthenticationManager.getState();
    if (!tokens.authorisationToken) return;
    await PushApi.registerDevice(token, (isGuest && tokens.refreshToken) || undefined);
    // The next user still needs a registration of their own.
    if (!isSameUser()) return;
    await storage.set(FIREBASE_TOKEN, token);
    await storage.set(FIREBASE_TOKEN_REQUEST_STATUS, FirebaseTokenRequestStatus.SUCCESS);
  } catch {
    // The error is not logged, because its request can hold a guest's refresh token.
    await storage.set(FIREBASE_TOKEN_REQUEST_STATUS, FirebaseTokenRequestStatus.FAILED);
  }
}

const getUrl = (message: unknown) => s.tryParse(linkSchema, message)?.data.url;

async function openLink(message: PushMessage) {
  const url = getUrl(message);
  if (url) await DeepLinkManager.handleLink(url);
}

async function onDisplayNotification(message: PushMessage) {
  const content = s.tryParse(contentSchema, message);
  if (!content) return;
  await push?.displayNotification({
    ...content.notification,
    data: content.data,
    channelId: CHANNEL.id,
  });
}

const reportingFailure = (handle: typeof openLink) => (message: PushMessage) =>
  void handle(message).catch(crashReporter.captureException);

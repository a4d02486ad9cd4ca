/** The sender chooses the data, so nothing is known about its values. */
type PushData = Record<string, unknown>;

export interface PushMessage {
  notification?: { title?: string; body?: string };
  data?: PushData;
}

export interface LocalNotification {
  title?: string;
  body?: string;
  data?: PushData;
  channelId: string;
}

type Listen = (listener: (message: PushMessage) => void) => () => void;

/** Push messaging, and the local notifications that show a message in the foreground. */
export interface PushPort {
  /** A provisional permission does not count. */
  hasPermission(): Promise<boolean>;
  requestPermission(): Promise<boolean>;
  getToken(): Promise<string>;
  /** The notification whose tap launched the app. */
  getInitialNotification(): Promise<PushMessage | null>;
  /** A tap on a notification that the system showed while the app was in the background. */
  onNotificationOpenedApp: Listen;
  /** A message that arrives in the foreground, where the system does not show it. */
  onMessage: Listen;
  /** Only Android has channels. */
  createChannel(channel: { id: string; name: string }): Promise<void>;
  displayNotification(notification: LocalNotification): Promise<void>;
  /** A tap on a notification of `displayNotification`. */
  onNotificationPressed: Listen;
}

/** Resolves to undefined in a build without push messaging. */
export type LoadPush = () => Promise<PushPort | undefined>;

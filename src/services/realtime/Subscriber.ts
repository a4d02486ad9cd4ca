import { settings } from '@/config/settings';
import { crashReporter } from '@/platform/crashReporter';
import { openRealtime } from '@/platform/realtime';
import type { RealtimeClient } from '@/platform/realtime/types';
import { DeviceInfo } from '@/services/dependencyManager/DeviceInfo';

export interface PubnubConfig {
  subscribeKey: string;
}

/** `message` is the published payload, unchecked. */
export interface MessageEvent {
  message: unknown;
}
type Handler = (event: MessageEvent) => void;

interface Subscription {
  channel: string;
  handler: Handler;
}

/** One connection to the realtime service, with a handler per channel. */
export class Subscriber {
  private readonly handlers = new Map<string, Handler>();
  private readonly client: RealtimeClient;

  constructor({ pubnubConfig }: { pubnubConfig: PubnubConfig }) {
    this.client = openRealtime({
      ...pubnubConfig,
      url: settings.realtime.url,
      userId: DeviceInfo.uuid,
      onMessage: ({ channel, message }) => this.handle(channel, message),
    });
  }

  subscribe(...subscriptions: Subscription[]) {
    for (const { channel, handler } of subscriptions) this.handlers.set(channel, handler);
    this.client.subscribe(subscriptions.map(({ channel }) => channel));
  }

  unsubscribe(...subscriptions: Pick<Subscription, 'channel'>[]) {
    const channels = subscriptions.map(({ channel }) => channel);
    for (const channel of channels) this.handlers.delete(channel);
    this.client.unsubscribe(channels);
  }

  reconnect() {
    this.client.reconnect();
  }

  disconnect() {
    this.client.disconnect();
  }

  private handle(channel: string, message: unknown) {
    try {
      this.handlers.get(channel)?.({ message });
    } catch (error) {
      // A handler's error is caught so that later messages are still delivered.
      crashReporter.captureException(error);
    }
  }
}

import { network } from '@/platform/network';
import { lazyModule } from '@/utils/lazyModule';
import type { OpenRealtime } from './types';

const pubnub = lazyModule(() => import('pubnub'));

export const openRealtime: OpenRealtime = ({ subscribeKey, url, userId, onMessage }) => {
  // The client is large and not needed at start-up, so calls are queued until it has loaded.
  const client = pubnub.loadInBackground().then(({ default: PubNub }) => {
    const pubnub = new PubNub({
      subscribeKey,
      userId,
      // The client's own listeners drop its subscriptions when offline, and are never removed.
      listenToBrowserNetworkEvents: false,
      // The default policy gives up after two minutes.
      retryConfiguration: PubNub.ExponentialRetryPolicy({
        // Random, so that an outage does not end with all clients returning in the same second.
        minimumDelay: 2 + 2 * Math.random(),
        maximumDelay: 30,
        maximumRetry: Number.POSITIVE_INFINITY,
        excluded: [PubNub.Endpoint.Presence],
      }),
      ...(url && toOrigin(new URL(url))),
    });
    pubnub.addListener({ message: ({ channel, message }) => onMessage({ channel, message }) });
    return pubnub;
  });

  const subscribed = new Set<string>();
  let isPaused = false;
  let stopWatchingNetwork: (() => void) | undefined;

  /** Restarts the client when the network returns: its next retry may be far off or never come. */
  function watchNetwork() {
    let wasConnected = true;
    return network.onChange(({ isConnected }) => {
      if (isConnected && !wasConnected && !isPaused) {
        void client.then(pubnub => {
          pubnub.disconnect(true);
          pubnub.reconnect();
        });
      }
      wasConnected = isConnected;
    });
  }

  return {
    subscribe(channels) {
      for (const channel of channels) subscribed.add(channel);
      stopWatchingNetwork ??= watchNetwork();
      void client.then(pubnub => pubnub.subscribe({ channels }));
    },
    unsubscribe(channels) {
      for (const channel of channels) subscribed.delete(channel);
      if (subscribed.size === 0) {
        stopWatchingNetwork?.();
        stopWatchingNetwork = undefined;
      }
      void client.then(pubnub => pubnub.unsubscribe({ channels }));
    },
    reconnect() {
      isPaused = false;
      void client.then(pubnub => pubnub.reconnect());
    },
    disconnect() {
      isPaused = true;
      void client.then(pubnub => pubnub.disconnect());
    },
  };
};

const toOrigin = ({ host, protocol }: URL) => ({ origin: host, ssl: protocol === 'https:' });

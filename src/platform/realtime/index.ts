import { lazyModule } from '@/utils/lazyModule';
import type { OpenRealtime } from './types';

const pubnub = lazyModule(() => import('pubnub'));

export const openRealtime: OpenRealtime = ({ subscribeKey, url, userId, onMessage }) => {
  // The client is large and not needed at start-up, so calls are queued until it has loaded.
  const client = pubnub.loadInBackground().then(({ default: PubNub }) => {
    const pubnub = new PubNub({ subscribeKey, userId, ...(url && toOrigin(new URL(url))) });
    pubnub.addListener({ message: ({ channel, message }) => onMessage({ channel, message }) });
    return pubnub;
  });

  return {
    subscribe: channels => void client.then(pubnub => pubnub.subscribe({ channels })),
    unsubscribe: channels => void client.then(pubnub => pubnub.unsubscribe({ channels })),
    reconnect: () => void client.then(pubnub => pubnub.reconnect()),
    disconnect: () => void client.then(pubnub => pubnub.disconnect()),
  };
};

const toOrigin = ({ host, protocol }: URL) => ({ origin: host, ssl: protocol === 'https:' });

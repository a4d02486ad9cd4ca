import { lazyModule } from '@/utils/lazyModule';
import type { OpenRealtime } from './types';

const pubnub = lazyModule(() => import('pubnub'));

export const openRealtime: OpenRealtime = ({ subscribeKey, url, userId, onMessage }) => {
  // The client is heavy and the first page does not need it. Calls wait until it is there.
  const client = pubnub.loadInBackground().then(({ default: PubNub }) => {
    const opened = new PubNub({ subscribeKey, userId, ...(url && address(new URL(url))) });
    opened.addListener({ message: ({ channel, message }) => onMessage({ channel, message }) });
    return opened;
  });

  return {
    subscribe: channels => void client.then(opened => opened.subscribe({ channels })),
    unsubscribe: channels => void client.then(opened => opened.unsubscribe({ channels })),
    reconnect: () => void client.then(opened => opened.reconnect()),
    disconnect: () => void client.then(opened => opened.disconnect()),
  };
};

const address = ({ host, protocol }: URL) => ({ origin: host, ssl: protocol === 'https:' });

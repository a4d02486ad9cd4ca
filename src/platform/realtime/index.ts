import type { OpenRealtime } from './types';

const PAUSE = 10_000;

/** The client is heavy and the first page does not need it. Offline, a browser cannot fetch it yet. */
async function loadClient() {
  while (true) {
    try {
      return (await import('pubnub')).default;
    } catch {
      await new Promise(resolve => setTimeout(resolve, PAUSE));
    }
  }
}

export const openRealtime: OpenRealtime = ({ subscribeKey, url, userId, onMessage }) => {
  // Calls wait until it is there.
  const client = loadClient().then(PubNub => {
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

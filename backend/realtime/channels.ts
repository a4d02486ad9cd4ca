import { EventEmitter, once } from 'node:events';

interface Message {
  channel: string;
  payload: unknown;
  /** When it was sent, in steps of 100 ns. All have 17 digits, so texts compare as numbers do. */
  timetoken: string;
}

const KEPT_MESSAGES = 500;

/** The messages of all channels; each reader goes on from the time token that it saw last. */
export function createRealtime() {
  const messages: Message[] = [];
  const arrivals = new EventEmitter().setMaxListeners(0);
  let lastTime = 0;

  return {
    now: () => String(Math.max(lastTime, Date.now())).padEnd(17, '0'),

    publish(channel: string, payload: unknown) {
      lastTime = Math.max(lastTime + 1, Date.now());
      messages.push({ channel, payload, timetoken: String(lastTime).padEnd(17, '0') });
      if (messages.length > KEPT_MESSAGES) messages.shift();
      arrivals.emit('message');
    },

    /** Waits until there is a message after the token; none when the signal ends the wait. */
    async next(channels: string[], after: string, signal: AbortSignal): Promise<Message[]> {
      while (!signal.aborted) {
        const found = messages.filter(
          ({ channel, timetoken }) => timetoken > after && channels.includes(channel),
        );
        if (found.length > 0) return found;
        await once(arrivals, 'message', { signal }).catch(() => {});
      }
      return [];
    },
  };
}

export type Realtime = ReturnType<typeof createRealtime>;

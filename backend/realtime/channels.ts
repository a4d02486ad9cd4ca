import { EventEmitter, once } from 'node:events';

interface Message {
  channel: string;
  payload: unknown;
  /** The publish time in units of 100 ns; it always has 17 digits, so strings compare correctly. */
  timetoken: string;
}

const MAX_MESSAGES = 500;

/** Buffers the latest messages of each channel; a subscriber resumes from its last time token. */
export function createRealtime() {
  const buffers = new Map<string, Message[]>();
  const emitter = new EventEmitter().setMaxListeners(0);
  let lastTime = 0;

  return {
    now: () => String(Math.max(lastTime, Date.now())).padEnd(17, '0'),

    publish(channel: string, payload: unknown) {
      lastTime = Math.max(lastTime + 1, Date.now());
      const messages = buffers.get(channel) ?? [];
      messages.push({ channel, payload, timetoken: String(lastTime).padEnd(17, '0') });
      if (messages.length > MAX_MESSAGES) messages.shift();
      buffers.set(channel, messages);
      emitter.emit('message');
    },

    /** Waits for messages newer than the token, and returns none if the signal aborts first. */
    async next(channels: string[], after: string, signal: AbortSignal): Promise<Message[]> {
      while (!signal.aborted) {
        const found = channels
          .flatMap(channel => buffers.get(channel) ?? [])
          .filter(({ timetoken }) => timetoken > after)
          .sort((one, other) => (one.timetoken < other.timetoken ? -1 : 1));
        if (found.length > 0) return found;
        await once(emitter, 'message', { signal }).catch(() => {});
      }
      return [];
    },
  };
}

export type Realtime = ReturnType<typeof createRealtime>;

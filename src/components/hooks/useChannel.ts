import { useEffect, useRef } from 'react';
import { Subscriber } from '@/services/realtime';
import type { PubnubConfig } from '@/services/realtime/Subscriber';
import { pubnubConfig as mainConfig } from '@/store/realtime';
import * as s from '@/utils/schema';
import { useStableCallback } from './useStableCallback';

interface Options<Message> {
  /** Nothing is subscribed to while there is no channel. */
  channel: string | undefined;
  /** A publication that is not JSON text of this shape is dropped. */
  schema: s.Schema<Message>;
  onMessage: (message: Message) => void;
  /** Suspends the connection. What is published meanwhile arrives when it resumes. */
  isPaused?: boolean;
  pubnubConfig?: PubnubConfig;
}

/** Listens to a realtime channel, on a connection of its own, while the component is mounted. */
export function useChannel<Message>({
  channel,
  schema,
  onMessage,
  isPaused = false,
  pubnubConfig: { subscribeKey } = mainConfig,
}: Options<Message>) {
  const connection = useRef<{ subscriber: Subscriber; isPaused: boolean }>(undefined);
  const handler = useStableCallback((event: { message: unknown }) => {
    const message = s.tryParseJson(schema, event.message);
    if (message !== undefined) onMessage(message);
  });

  useEffect(() => {
    if (!channel) return;
    const subscriber = new Subscriber({ pubnubConfig: { subscribeKey } });
    subscriber.subscribe({ channel, handler });
    connection.current = { subscriber, isPaused: false };
    return () => {
      connection.current = undefined;
      subscriber.unsubscribe({ channel });
    };
  }, [channel, handler, subscribeKey]);

  // Runs after every render, because a new connection may have to start paused.
  useEffect(() => {
    const { current } = connection;
    if (!current || current.isPaused === isPaused) return;
    current.isPaused = isPaused;
    if (isPaused) current.subscriber.disconnect();
    else current.subscriber.reconnect();
  });
}

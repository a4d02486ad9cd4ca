import type { Action, Dispatch } from 'redux';
import { type MessageEvent, type PubnubConfig, Subscriber } from './Subscriber';

/** Registered by a screen, so that a channel's handler can find out what it is showing. */
export type ListenerContext = (id?: number | string) => unknown;

/** The context is a getter because screens can mount or unmount before a handler uses it. */
export type MessageHandler = (
  event: MessageEvent,
  dispatch: Dispatch<Action>,
  getContext: () => ListenerContext | undefined,
) => void;

export type ChannelHandlerMap = Record<string, { handler: MessageHandler }>;

interface Connection {
  subscriber: Subscriber;
  dispatch: Dispatch<Action>;
  /** The number of subscribers of each channel. */
  counts: Map<string, number>;
}

const contexts = new Map<string, ListenerContext>();
let connection: Connection | undefined;

/** The app's main realtime connection, whose handlers dispatch to the store. */
export const WebSocketManager = {
  setup({ pubnubConfig, dispatch }: { pubnubConfig: PubnubConfig; dispatch: Dispatch<Action> }) {
    connection?.subscriber.disconnect();
    connection = { subscriber: new Subscriber({ pubnubConfig }), dispatch, counts: new Map() };
  },

  /** Subscribers of one channel share the first one's handler, which runs once per publication. */
  subscribeToChannels(map: ChannelHandlerMap) {
    if (!connection) return;
    const { subscriber, dispatch, counts } = connection;
    const added = Object.entries(map)
      .filter(([channel]) => !counts.get(channel))
      .map(([channel, { handler }]) => ({
        channel,
        handler: (event: MessageEvent) => handler(event, dispatch, () => contexts.get(channel)),
      }));
    for (const channel of Object.keys(map)) counts.set(channel, (counts.get(channel) ?? 0) + 1);
    if (added.length > 0) subscriber.subscribe(...added);
  },
  /** A channel is left when its last subscriber leaves. */
  unsubscribeFromChannels(map: ChannelHandlerMap) {
    if (!connection) return;
    const { subscriber, counts } = connection;
    for (const channel of Object.keys(map)) {
      const count = counts.get(channel) ?? 0;
      if (count > 1) counts.set(channel, count - 1);
      else if (counts.delete(channel)) subscriber.unsubscribe({ channel });
    }
  },

  addEventListener: (channel: string, context: ListenerContext) =>
    void contexts.set(channel, context),
  addEventListeners(channels: string[], context: ListenerContext) {
    for (const channel of channels) contexts.set(channel, context);
  },
  removeEventListener: (channel: string) => void contexts.delete(channel),
  removeEventListeners(channels: string[]) {
    for (const channel of channels) contexts.delete(channel);
  },

  reconnect: () => connection?.subscriber.reconnect(),
  disconnect: () => connection?.subscriber.disconnect(),
};

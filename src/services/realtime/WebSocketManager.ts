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

const contexts = new Map<string, ListenerContext>();
let connection: { subscriber: Subscriber; dispatch: Dispatch<Action> } | undefined;

/** The app's main realtime connection, whose handlers dispatch to the store. */
export const WebSocketManager = {
  setup({ pubnubConfig, dispatch }: { pubnubConfig: PubnubConfig; dispatch: Dispatch<Action> }) {
    connection?.subscriber.disconnect();
    connection = { subscriber: new Subscriber({ pubnubConfig }), dispatch };
  },

  subscribeToChannels(map: ChannelHandlerMap) {
    if (!connection) return;
    const { subscriber, dispatch } = connection;
    const subscriptions = Object.entries(map).map(([channel, { handler }]) => ({
      channel,
      handler: (event: MessageEvent) => handler(event, dispatch, () => contexts.get(channel)),
    }));
    subscriber.subscribe(...subscriptions);
  },
  unsubscribeFromChannels(map: ChannelHandlerMap) {
    connection?.subscriber.unsubscribe(...Object.keys(map).map(channel => ({ channel })));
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

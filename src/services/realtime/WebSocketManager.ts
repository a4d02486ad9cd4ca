import type { Action, Dispatch } from 'redux';
import { type MessageEvent, type PubnubConfig, Subscriber } from './Subscriber';

/** What a screen knows about what it shows, for the handler of a channel to ask. */
export type ListenerContext = (id?: number | string) => unknown;

/** The context is asked for when it is needed, since screens come and go meanwhile. */
export type MessageHandler = (
  event: MessageEvent,
  dispatch: Dispatch<Action>,
  getContext: () => ListenerContext | undefined,
) => void;

export type ChannelHandlerMap = Record<string, { handler: MessageHandler }>;

const contexts = new Map<string, ListenerContext>();
let connection: { subscriber: Subscriber; dispatch: Dispatch<Action> } | undefined;

/** The app's own realtime connection. It tells the store what its channels bring. */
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

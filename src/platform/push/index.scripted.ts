import { createSignal } from '@/utils/signal';
import type { LoadPush, LocalNotification, PushMessage, PushPort } from './types';

type Send = (message: PushMessage) => void;

interface ScriptedPush extends PushPort {
  isPermitted: boolean;
  /** What the user chooses in the prompt. */
  requestResult: boolean;
  requestCount: number;
  launchMessage: PushMessage | null;
  channels: string[];
  displayed: LocalNotification[];
  receive: Send;
  openFromBackground: Send;
  press: Send;
}

const messages = createSignal<PushMessage>();
const opens = createSignal<PushMessage>();
const presses = createSignal<PushMessage>();

export const push: ScriptedPush = {
  isPermitted: false,
  requestResult: false,
  requestCount: 0,
  launchMessage: null,
  channels: [],
  displayed: [],
  receive: messages.send,
  openFromBackground: opens.send,
  press: presses.send,

  hasPermission: async () => push.isPermitted,
  async requestPermission() {
    push.requestCount++;
    push.isPermitted = push.requestResult;
    return push.isPermitted;
  },
  getToken: async () => 'push-token',
  getInitialNotification: async () => push.launchMessage,
  onNotificationOpenedApp: opens.listen,
  onMessage: messages.listen,
  createChannel: async ({ id }) => void push.channels.push(id),
  displayNotification: async notification => void push.displayed.push(notification),
  onNotificationPressed: presses.listen,
};

export const loadPush: LoadPush = async () => push;

import { settings } from '@/config/settings';
import { network } from '@/platform/network/index.scripted';
import { backend } from '@/testing/backend';
import { sleep } from '@/utils/sleep';
import { openRealtime } from '.';
import type { RealtimeMessage } from './types';

test('receives only its own channels, and catches up after a reconnect', async () => {
  const received: RealtimeMessage[] = [];
  const client = openRealtime({
    subscribeKey: settings.realtime.subscribeKey,
    url: settings.realtime.url,
    userId: 'tester',
    onMessage: message => received.push(message),
  });
  client.subscribe(['live', 'guide']);
  while (received.length === 0) {
    await backend.publish('live', 'ready?');
    await sleep(50);
  }

  client.disconnect();
  received.length = 0;
  await backend.publish('elsewhere', 'unheard');
  await backend.publish('guide', { id: 1 });
  client.reconnect();
  while (received.length === 0) await sleep(50);
  client.disconnect();
  expect(received).toContainEqual({ channel: 'guide', message: { id: 1 } });
  expect(received.map(({ channel }) => channel)).not.toContain('elsewhere');
});

test('a client that has given up catches up when the network returns', async () => {
  const received: unknown[] = [];
  const { subscribeKey, url } = settings.realtime;
  const client = openRealtime({
    subscribeKey,
    url,
    userId: 'tester',
    onMessage: ({ message }) => received.push(message),
  });
  client.subscribe(['outage']);
  while (received.length === 0) {
    await backend.publish('outage', 'ready?');
    await sleep(50);
  }

  // The client does not retry after this status, so its next poll is its last.
  await backend.override('GET', `/v2/subscribe/${subscribeKey}/outage/0`, {
    status: 400,
    times: 1,
  });
  await backend.publish('outage', 'last');
  await sleep(200);
  await backend.publish('outage', 'missed');
  while (!received.includes('missed')) {
    network.change({ isConnected: false });
    network.change({ isConnected: true });
    await sleep(500);
  }
  client.unsubscribe(['outage']);

  expect(received.filter(message => message !== 'ready?')).toEqual(['last', 'missed']);
});

test('a client outlasts a long outage of the service', async () => {
  const { subscribeKey, url } = settings.realtime;
  // By default, the client gives up after the seventh failure.
  const failures = { status: 503, times: 9 };
  await backend.override('GET', `/v2/subscribe/${subscribeKey}/alone/0`, failures);
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  const onMessage = jest.fn();
  const client = openRealtime({ subscribeKey, url, userId: 'tester', onMessage });
  client.subscribe(['alone']);
  while (onMessage.mock.calls.length === 0) {
    await backend.publish('alone', 'back');
    jest.advanceTimersByTime(1000);
  }
  client.unsubscribe(['alone']);
  jest.useRealTimers();
});

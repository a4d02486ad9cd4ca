import { settings } from '@/config/settings';
import { backend } from '@/testing/backend';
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
    await new Promise(resolve => setTimeout(resolve, 50));
  }

  client.disconnect();
  received.length = 0;
  await backend.publish('elsewhere', 'unheard');
  await backend.publish('guide', { id: 1 });
  client.reconnect();
  while (received.length === 0) await new Promise(resolve => setTimeout(resolve, 50));
  client.disconnect();
  expect(received).toContainEqual({ channel: 'guide', message: { id: 1 } });
  expect(received.map(({ channel }) => channel)).not.toContain('elsewhere');
});

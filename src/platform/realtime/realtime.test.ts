import { settings } from '@/config/settings';
import { backend } from '@/testing/backend';
import { openRealtime } from '.';
import type { RealtimeMessage } from './types';

test('hears its channels only, and after a pause what it has missed there', async () => {
  const heard: RealtimeMessage[] = [];
  const client = openRealtime({
    subscribeKey: settings.realtime.subscribeKey,
    url: settings.realtime.url,
    userId: 'tester',
    onMessage: message => heard.push(message),
  });
  client.subscribe(['live', 'guide']);
  while (heard.length === 0) {
    await backend.publish('live', 'ready?');
    await new Promise(resolve => setTimeout(resolve, 50));
  }

  client.disconnect();
  heard.length = 0;
  await backend.publish('elsewhere', 'unheard');
  await backend.publish('guide', { id: 1 });
  client.reconnect();
  while (heard.length === 0) await new Promise(resolve => setTimeout(resolve, 50));
  client.disconnect();
  expect(heard).toContainEqual({ channel: 'guide', message: { id: 1 } });
  expect(heard.map(({ channel }) => channel)).not.toContain('elsewhere');
});

/** @jest-environment node */
import PubNub from 'pubnub';
import { settings } from '@/config/settings';
import { backend } from '@/testing/backend';

test('the real client receives the messages of its channels, including those sent while disconnected', async () => {
  const client = new PubNub({
    subscribeKey: settings.realtime.subscribeKey,
    userId: 'tester',
    origin: new URL(settings.realtime.url).host,
    ssl: false,
  });
  const messages: unknown[] = [];
  // Has to be called before subscribing, so that its listener is in place when the status arrives.
  const connected = () =>
    new Promise<void>(resolve => {
      client.addListener({
        status: ({ category }) => category === 'PNConnectedCategory' && resolve(),
      });
    });
  const arrived = (count: number) =>
    new Promise<void>(resolve => {
      const check = () => messages.length >= count && resolve();
      client.addListener({ message: check });
      // The messages may have arrived before this call, and then no further event would resolve
      // the promise.
      check();
    });
  // Added before any listener of arrived, so a message is already recorded when the count is
  // checked.
  client.addListener({ message: ({ channel, message }) => messages.push([channel, message]) });

  const firstConnection = connected();
  client.subscribe({ channels: ['events_live', 'scores'] });
  await firstConnection;
  await backend.publish('events_live', { id: 7, live: true });
  // Nothing waits for this message; the exact comparison at the end fails if it gets through.
  await backend.publish('other', 'not for this client');
  await arrived(1);

  client.disconnect();
  // Sent while no poll is open, so it can only arrive from the channel's buffer, through the time
  // token that the client resumes from.
  await backend.publish('scores', '{"home":1}');
  client.reconnect();
  await arrived(2);
  client.destroy();

  expect(messages).toEqual([
    ['events_live', { id: 7, live: true }],
    ['scores', '{"home":1}'],
  ]);
});

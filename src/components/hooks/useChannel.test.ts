/*
 * Tests useChannel against a fake backend with two listeners. The second one acts as a witness:
 * once it has received a message, the message's absence at the first listener means something.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { DeviceInfo } from '@/services/dependencyManager';
import { setupApp } from '@/testing/setupApp';
import * as s from '@/utils/schema';
import { useChannel } from './useChannel';

const schema = s.object({ text: s.string });

test('a listener gets the valid messages of its channel, also those sent during a pause, until it unmounts', async () => {
  const { backend } = await setupApp();
  await DeviceInfo.init();
  const publish = (channel: string, text: string) =>
    backend.publish(channel, JSON.stringify({ text }));
  // Mounts the hook and collects the texts that reach its callback, in order.
  function listen() {
    const texts: string[] = [];
    const onMessage = ({ text }: { text: string }) => texts.push(text);
    const hook = renderHook(
      (props: { channel: string; isPaused?: boolean }) =>
        useChannel({ ...props, schema, onMessage }),
      {
        initialProps: { channel: 'one' },
      },
    );
    return { ...hook, texts };
  }
  const [listener, other] = [listen(), listen()];
  const arrives = (text: string, at = listener) => waitFor(() => expect(at.texts).toContain(text));
  // A message that is published before the subscription is established is lost.
  const connects = (channel: string, at: typeof listener) =>
    waitFor(async () => {
      // Published again on each attempt, so a listener may collect several pings. The final
      // assertion filters them out.
      await publish(channel, `ping ${channel}`);
      expect(at.texts).toContain(`ping ${channel}`);
    });
  await connects('one', listener);
  await connects('one', other);

  // In turn: text that does not parse, a field of the wrong type, JSON without an object, and an
  // object that was never turned into text.
  for (const message of ['not JSON', '{"text":7}', 'null', { text: 'not text' }])
    await backend.publish('one', message);
  listener.rerender({ channel: 'one', isPaused: true });
  await publish('one', 'paused');
  // Waits for the witness first, or the next check could pass merely because the message was still
  // on its way.
  await arrives('paused', other);
  expect(listener.texts).not.toContain('paused');
  listener.rerender({ channel: 'one' });
  await arrives('paused');

  listener.rerender({ channel: 'two' });
  await connects('two', listener);
  await publish('one', 'left');
  await arrives('left', other);
  // The witness follows to the second channel, to confirm the delivery of the message sent after
  // the unmount.
  other.rerender({ channel: 'two' });
  await connects('two', other);
  listener.unmount();
  await publish('two', 'unmounted');
  await arrives('unmounted', other);

  // An exact match also proves that the malformed messages, the one on the abandoned channel and
  // the one after the unmount were dropped, and that the paused one came once.
  expect(listener.texts.filter(text => !text.startsWith('ping'))).toEqual(['paused']);
}, 60_000);

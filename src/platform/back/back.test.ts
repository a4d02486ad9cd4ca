/*
 * Checks against the device adapter that registering one handler twice gives two subscriptions, so
 * a press still reaches it once after one removal.
 */
import { DeviceEventEmitter } from 'react-native';

const { back } = jest.requireActual<typeof import('./index')>('./index.ts');

test('two registrations of one handler are removed independently', () => {
  const handler = jest.fn(() => true);
  const removeFirst = back.onBack(handler);
  const removeSecond = back.onBack(handler);

  removeSecond();
  DeviceEventEmitter.emit('hardwareBackPress');
  expect(handler).toHaveBeenCalledTimes(1);

  removeFirst();
  DeviceEventEmitter.emit('hardwareBackPress');
  expect(handler).toHaveBeenCalledTimes(1);
});

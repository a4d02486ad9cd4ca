/*
 * Takes two holds through a mocked library, ends the first and compares the tags.
 */
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

jest.mock('expo-keep-awake', () => ({
  activateKeepAwakeAsync: jest.fn(async () => {}),
  deactivateKeepAwake: jest.fn(async () => {}),
}));

const { keepAwake } = jest.requireActual<typeof import('./index')>('./index.ts');

test('ending one of two holds releases only its own tag', async () => {
  const endFirst = keepAwake.hold();
  keepAwake.hold();
  endFirst();
  // A release waits for its activation promise, so the deactivation has not been called yet when
  // endFirst returns.
  await new Promise(resolve => setTimeout(resolve));

  const [first, second] = jest.mocked(activateKeepAwakeAsync).mock.calls;
  expect(first).not.toEqual(second);
  expect(jest.mocked(deactivateKeepAwake).mock.calls).toEqual([first]);
});

/*
 * Tests the loading of the device modules when one SDK throws on import and others are empty
 * objects, which is enough because their adapters use them only when called.
 */
import { crashReporter } from '@/platform/crashReporter';

jest.mock('@react-native-firebase/analytics', () => {
  throw new Error('No native module');
});
jest.mock('@react-native-google-signin/google-signin', () => ({}));
jest.mock('react-native-fbsdk-next', () => ({}));
jest.mock('mixpanel-react-native', () => ({}));

const { DynamicModules } = jest.requireActual<typeof import('.')>('./index.ts');

test('an SDK that fails to load is reported, and holds up neither the launch nor the others', async () => {
  jest.useFakeTimers();
  const captureException = jest.spyOn(crashReporter, 'captureException');
  const onReady = jest.fn();
  DynamicModules.init().then(onReady);
  // Exactly the load timeout, after which the launch goes on even if a load is pending.
  await jest.advanceTimersByTimeAsync(500);
  expect(onReady).toHaveBeenCalled();
  expect(DynamicModules.firebase()).toBeUndefined();
  expect(DynamicModules.google()).toBeDefined();

  // The failure may be reported after that, so the remaining timers run first.
  await jest.runAllTimersAsync();
  expect(captureException).toHaveBeenCalledWith(new Error('No native module'));
});

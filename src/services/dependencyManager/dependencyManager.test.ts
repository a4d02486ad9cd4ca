/*
 * Tests how the services are set up, switched between environments and backed by storage, using
 * scripted storages whose entries can be read and preset. The bound `steps` list records the
 * environment reports, and fake timers control when the delayed 'updated' report arrives. The
 * static instance and the storages are shared by the tests, so the general storage and the steps
 * are emptied before each one. The secure storage is not, and a test that needs it empty clears it
 * itself.
 */
import { apiConfig } from '@/config/api';
import { settings } from '@/config/settings';
import { secureStorage } from '@/platform/secureStorage/index.scripted';
import { storage } from '@/platform/storage/index.scripted';
import {
  AsyncStorageProvider,
  apiKey,
  DependencyManager,
  DependencyManagerEvents,
  DeviceInfo,
  http,
  reportEnvironment,
  StorageKeys,
} from '.';

const steps: string[] = [];
reportEnvironment.bindTo((step, environment) => void steps.push(`${step} ${environment}`));

beforeEach(() => {
  jest.useFakeTimers();
  storage.entries.clear();
  steps.length = 0;
});

// Each row gives a description, the stored name and the expected environment. The resolved name is
// also written back, so an unknown "beta" is replaced by "production" in the storage.
test.each([
  ['nothing', null, 'production'],
  ['another environment', 'staging', 'staging'],
  ['an unknown environment', 'beta', 'production'],
])('a device that stored %s starts in the right environment', async (_, stored, environment) => {
  if (stored) storage.entries.set('env', stored);
  await DependencyManager.setup();
  expect(http().baseUrl).toBe(`${apiConfig.url[environment as 'staging']}/v2`);
  expect(Object.fromEntries(storage.entries)).toMatchObject({
    realm: 'vlk.ostrel',
    apiKey: settings.api.keys.ANDROID_PHONE,
    env: environment,
  });
});

test('the app starts without a working storage', async () => {
  storage.break();
  await DependencyManager.setup();
  expect(await DependencyManager.getInstance()?.storageService.get('realm')).toBe('vlk.ostrel');
  // Repaired again, because later tests use the same storage object.
  storage.break(false);
});

test('a listener is notified once when loading starts and ends', async () => {
  const reported: boolean[] = [];
  const listener = (isLoading: boolean) => void reported.push(isLoading);
  DependencyManager.addEventListener(DependencyManagerEvents.LOADING, listener);
  // Added twice on purpose: the callback must still run once per event. The second `setup` comes
  // after its removal and must add nothing.
  DependencyManager.addEventListener(DependencyManagerEvents.LOADING, listener);
  await DependencyManager.setup();
  DependencyManager.removeEventListener(DependencyManagerEvents.LOADING, listener);
  await DependencyManager.setup();
  expect(reported).toEqual([true, false]);
});

test('a change of environment takes effect at once and settles after the last one', async () => {
  await DependencyManager.setup();
  // Lets the 'updated' report of `setup` itself fire, so that it can't mix with the steps recorded
  // below.
  jest.advanceTimersByTime(2000);
  steps.length = 0;

  const services = DependencyManager.getInstance();
  await services?.updateEnvironment('qa');
  jest.advanceTimersByTime(1500);
  await services?.updateEnvironment('staging');
  // The timer for 'qa' had 500 ms left when 'staging' cancelled it. At 1999 ms after the second
  // change nothing has settled, and one more millisecond completes the 2000.
  jest.advanceTimersByTime(1999);
  expect(steps).toEqual(['updating qa', 'update qa', 'updating staging', 'update staging']);
  jest.advanceTimersByTime(1);
  expect(steps.at(-1)).toBe('updated staging');

  expect(http().baseUrl).toBe(`${apiConfig.url.staging}/v2`);
  // The realm service and the API clients must share one client object, not just the same URL.
  expect(services?.realmService.http).toBe(http());
  expect(storage.entries.get('env')).toBe('staging');
});

test('tokens are stored in the secure storage only', async () => {
  const provider = new AsyncStorageProvider();
  await provider.set(StorageKeys.AUTH_TOKEN, 'access');
  await provider.set(StorageKeys.REFRESH_TOKEN, 'refresh');
  expect(storage.entries.size).toBe(0);
  expect([...secureStorage.entries.values()]).toEqual(['access', 'refresh']);
  expect(await provider.get(StorageKeys.AUTH_TOKEN)).toBe('access');
});

test('the tokens of an earlier version move to the secure storage', async () => {
  // Removes the tokens left by the test before, so that what is found afterwards can only come
  // from the move.
  secureStorage.entries.clear();
  const tokens = { authToken: 'old access', refresh: 'old refresh' };
  for (const [key, token] of Object.entries(tokens)) storage.entries.set(key, token);
  await DependencyManager.setup();
  expect(Object.fromEntries(secureStorage.entries)).toEqual(tokens);
  expect([...storage.entries.keys()]).not.toContain('authToken');
});

test('a tablet has its own API key', () => {
  // `apiKey` reads this flag on each call. It is reset below because the object is shared and
  // other tests expect the phone key.
  DeviceInfo.isTablet = true;
  expect(apiKey()).toBe(settings.api.keys.ANDROID_TABLET);
  DeviceInfo.isTablet = false;
});

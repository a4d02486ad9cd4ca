/*
 * Tests the fallback under fake timers, so that the retry delay and the timeout pass without real
 * waiting. Devices that break, lag or hang show when a failure is reported and which values
 * survive it.
 */
import { sleep } from '@/utils/sleep';
import { scriptedStorage } from './scripted';
import { withMemoryFallback } from './withMemoryFallback';

afterEach(() => jest.useRealTimers());

test('a failing storage falls back to memory, notifies once, and saves everything on recovery', async () => {
  jest.useFakeTimers();
  const storage = scriptedStorage();
  const notifications: boolean[] = [];
  storage.onFailing(failing => notifications.push(failing));
  await storage.set('realm', 'old');
  await storage.set('env', 'qa');

  storage.break();
  await storage.set('realm', 'new');
  await storage.remove('env');
  expect([await storage.get('realm'), await storage.get('env')]).toEqual(['new', null]);
  expect(storage.entries).toEqual(new Map(Object.entries({ realm: 'old', env: 'qa' })));
  // One failed attempt is not reported yet. Both failed writes share a single retry, and only when
  // that fails a second later are listeners told.
  expect(notifications).toEqual([false]);
  await jest.advanceTimersByTimeAsync(1000);
  expect(notifications).toEqual([false, true]);

  storage.break(false);
  // Each write saves all unsaved keys, so this one also brings the new realm and the removal of
  // env to the device.
  await storage.set('apiKey', 'key');
  expect(storage.entries).toEqual(new Map(Object.entries({ realm: 'new', apiKey: 'key' })));
  expect(notifications).toEqual([false, true, false]);
});

test('a write that succeeds when it is repeated is not reported', async () => {
  jest.useFakeTimers();
  const storage = scriptedStorage();
  const onFailing = jest.fn();
  storage.onFailing(onFailing);
  storage.break();
  await storage.set('env', 'qa');
  storage.break(false);
  await jest.advanceTimersByTimeAsync(1000);
  expect(storage.entries.get('env')).toBe('qa');
  expect(onFailing).not.toHaveBeenCalledWith(true);
});

test('slow writes that overlap are not reported', async () => {
  jest.useFakeTimers();
  const storage = withMemoryFallback({
    get: async () => null,
    set: () => sleep(3000),
    remove: () => sleep(3000),
  });
  const onFailing = jest.fn();
  storage.onFailing(onFailing);
  // Writes queue up faster than they finish: key 2 is set at 2 s, starts at 6 s and ends at 9 s.
  // Those 7 seconds exceed the timeout, but its clock starts only when the device is called, and
  // that call takes 3.
  for (let second = 0; second < 10; second++) {
    storage.set(`key ${second}`, '');
    await jest.advanceTimersByTimeAsync(1000);
  }
  expect(onFailing).not.toHaveBeenCalledWith(true);
});

test('an unresponsive storage times out', async () => {
  jest.useFakeTimers();
  const hang = () => new Promise<never>(() => {});
  const storage = withMemoryFallback({ get: hang, set: hang, remove: hang });
  const results = Promise.all([storage.get('realm'), storage.set('env', 'qa')]);
  await jest.advanceTimersByTimeAsync(5000);
  expect(await results).toEqual([null, undefined]);
  // The timed-out write is still unsaved, so memory answers without asking the hanging device.
  expect(await storage.get('env')).toBe('qa');
});

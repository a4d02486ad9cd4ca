/*
 * Checks how often a failing realm fetch is repeated once its retry delay has stopped growing, and
 * that the whole series is logged once.
 */
import { backend } from '@/testing/backend';
import { setupApp } from '@/testing/setupApp';
import { ConnectionMonitor } from './ConnectionMonitor';

const MINUTE = 60_000;

test.each([
  ['a backend that is down is requested twice a minute', 503, 20],
  ['an invalid document is requested every ten minutes in the end', 404, 1],
])('%s, and logged once', async (_, status, requests) => {
  const { waitForRequests } = await setupApp();
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'performance'] });
  await backend.override('GET', '/realm-settings/realm/vlk.ostrel', { status });
  const wait = async (minutes: number) => {
    // The next retry timer starts only after a response, so the clock pauses every ten seconds for
    // requests to settle.
    for (let step = 0; step < 6 * minutes; step++) {
      await jest.advanceTimersByTimeAsync(MINUTE / 6);
      await waitForRequests();
    }
  };
  await new ConnectionMonitor(() => {}).fetchRealm();
  // For the 404, delays of 1 to 512 seconds add up to 1023 and then 600 follow each time, so the
  // capped delay is reached before counting starts.
  await wait(30);
  expect(await backend.logs()).toHaveLength(1);

  await backend.clearRequests();
  await wait(10);
  expect(await backend.requestsTo('/vlk.ostrel')).toHaveLength(requests);
  jest.useRealTimers();
});

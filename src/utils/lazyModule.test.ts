/*
 * Tests how the callers of one `lazyModule` share attempts, retries and priority, using mocked
 * imports and a fake clock that skips the delays.
 */
import { lazyModule } from './lazyModule';

function unreachableModule() {
  const importModule = jest.fn<Promise<string>, []>().mockRejectedValue(new Error('404'));
  return { importModule, module: lazyModule(importModule) };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('callers share three attempts, and a call after the rejection starts over', async () => {
  const { importModule, module } = unreachableModule();
  const results = Promise.allSettled([module.load(), module.load()]);
  module.prefetch();
  // The attempts run at 0, 500 and 2000 ms; the third failure finds no further delay and rejects
  // for both callers.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await results).toMatchObject([{ status: 'rejected' }, { status: 'rejected' }]);
  expect(importModule).toHaveBeenCalledTimes(3);

  importModule.mockResolvedValue('module');
  expect(await module.load()).toBe('module');
  expect(module.current).toBe('module');
});

test('a background load retries every ten seconds until it succeeds', async () => {
  const { importModule, module } = unreachableModule();
  const results = Promise.all([module.loadInBackground(), module.loadInBackground()]);
  await jest.advanceTimersByTimeAsync(32_000);
  // Three attempts by 2 s, as for `load`, then one each at 12, 22 and 32 s.
  expect(importModule).toHaveBeenCalledTimes(6);

  importModule.mockResolvedValue('module');
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await results).toEqual(['module', 'module']);
});

test('only a user who waits moves the request for a chunk up', () => {
  const prioritise = jest.fn();
  // This import never settles, so `load` joins the attempt already in flight and can only raise
  // its priority.
  const module = lazyModule(() => Object.assign(new Promise(() => {}), { prioritise }));
  module.prefetch();
  module.loadInBackground();
  expect(prioritise).not.toHaveBeenCalled();
  module.load();
  expect(prioritise).toHaveBeenCalled();
});

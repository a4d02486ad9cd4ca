/*
 * Checks the performance monitor against a scripted system whose time, memory and CPU are set by
 * hand. Each test loads a fresh module for one platform and flag, then runs the fake timers so
 * that deferred measurements take place. Results add up inside the module, so the report reflects
 * the calls made before it.
 */
import type * as Monitor from './performance';

afterEach(() => jest.useRealTimers());

/** Loads the module again, because it reads `isEnabled` once at load. */
async function loadMonitor(os: 'ios' | 'android', isE2E: boolean) {
  // Without this, a later import would return the module already loaded, with its old isEnabled
  // and measurements.
  jest.resetModules();
  jest.useFakeTimers({ now: new Date(2026, 2, 4, 15, 6, 7) });
  // Imported after the reset, so that the monitor reads this same instance, and set before the
  // monitor loads.
  (await import('@/config/device')).startupConfig.os = os;
  (await import('@/config/environment')).environmentConfig.E2E_ENABLED = isE2E;
  const { systemMonitor } = await import('@/platform/systemMonitor/index.scripted');
  const { PerformanceMonitor }: typeof Monitor = await import('./performance');
  return { monitor: PerformanceMonitor, systemMonitor, process: systemMonitor.process };
}

test('the monitor measures the start-up and saves its snapshots in a report', async () => {
  const { monitor, process } = await loadMonitor('ios', true);
  // Values are cut and not rounded: 1239 ms becomes 1.23 and 12.349 becomes 12.34%.
  Object.assign(process, { time: 1239, memory: 150 * 1024 * 1024, cpu: 12.349 });
  monitor.measurePreJSBootTime();
  // The measurement waits in a timer, so it has to run before the process time changes.
  await jest.runAllTimersAsync();
  process.time = 2000;
  monitor.measureStartupTime();
  await jest.runAllTimersAsync();
  process.time = 3000;
  // The second call is ignored, so the start-up time stays 2 although the process is now at 3
  // seconds.
  monitor.measureStartupTime();
  await monitor.snapshotPerformance();
  // The counter label replaces the type passed in.
  monitor.monitorPerformance({ type: 'x' }, 2);
  await jest.runAllTimersAsync();
  await monitor.saveResult('../first page, v1.2\\');

  const measured = { cpuUsed: '12.34%', memoryUsed: '150 MB', timestamp: 3 };
  const [[name, report] = []] = process.reports;
  // The slashes are gone from the tag. The clock started at 15:06:07 and the second monitor
  // snapshot ran one second later.
  expect(name).toBe('..first page, v1.2_performance_(04-03-2026_15:06:08).json');
  expect(JSON.parse(report ?? '')).toEqual({
    preJStartupTime: 1.23,
    postJSStartupTime: 2,
    measurements: ['snapshot', 'monitor (1/2)', 'monitor (2/2)'].map(type => ({
      ...measured,
      params: { type },
    })),
  });
});

test('a snapshot keeps the other metrics when one is unavailable', async () => {
  const { monitor, systemMonitor } = await loadMonitor('ios', true);
  jest.spyOn(systemMonitor, 'getCpuUsage').mockRejectedValue(new Error('unavailable'));
  await monitor.snapshotPerformance();
  expect(monitor.results.measurements).toMatchObject([
    { cpuUsed: 'unavailable', memoryUsed: '0 MB' },
  ]);
});

test.each([
  ['android', true],
  ['ios', false],
] as const)('the monitor is disabled on %s with E2E_ENABLED %p', async (os, isE2E) => {
  const { monitor, process } = await loadMonitor(os, isE2E);
  monitor.measurePreJSBootTime();
  await monitor.snapshotPerformance();
  await jest.runAllTimersAsync();
  await monitor.saveResult('tag');
  expect(monitor.results).toEqual({ measurements: [] });
  expect(process.reports.size).toBe(0);
});

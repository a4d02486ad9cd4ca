import { dates } from '@/platform/dates';
import { systemMonitor } from '@/platform/systemMonitor';
import { isAndroid, isE2E } from './utilities';

interface Measurement {
  cpuUsed: string;
  memoryUsed: string;
  params: { type: string };
  /** Seconds since the process started, like the times in `Results`. */
  timestamp: number;
}

interface Results {
  preJStartupTime?: number;
  postJSStartupTime?: number;
  measurements: Measurement[];
}

const BYTES_PER_MB = 1024 * 1024;
const toTwoDecimals = (value: number) => Math.floor(value * 100) / 100;
const formatCpu = (percent: number) => `${toTwoDecimals(percent)}%`;
const formatMemory = (bytes: number) => `${toTwoDecimals(bytes / BYTES_PER_MB)} MB`;
const unavailable = () => 'unavailable';

const isEnabled = isE2E() && !isAndroid();
const results: Results = { measurements: [] };
let measuredStartup = false;

const getSeconds = async () => toTwoDecimals((await systemMonitor.getTimeSinceStartup()) / 1000);

/** A measurement that the system cannot provide is skipped. */
async function runIfEnabled(measure: () => Promise<void>) {
  if (isEnabled) await measure().catch(() => {});
}

/** Measures in the next task, so that the current synchronous work is included. */
const measureTime = (name: 'preJStartupTime' | 'postJSStartupTime') =>
  setTimeout(() =>
    runIfEnabled(async () => {
      results[name] = await PerformanceMonitor.geTime();
    }),
  );

/** Measures the app in end-to-end tests on iOS. It is disabled everywhere else. */
export const PerformanceMonitor = {
  isEnabled,
  results,

  /** Seconds since the process started, or undefined while disabled. */
  geTime: async () => (isEnabled ? getSeconds() : undefined),

  measurePreJSBootTime: () => void measureTime('preJStartupTime'),

  measureStartupTime() {
    if (!measuredStartup) measureTime('postJSStartupTime');
    measuredStartup = true;
  },

  snapshotPerformance: (params?: object) =>
    runIfEnabled(async () => {
      results.measurements.push({
        cpuUsed: await systemMonitor.getCpuUsage().then(formatCpu, unavailable),
        memoryUsed: await systemMonitor.getMemoryUsage().then(formatMemory, unavailable),
        params: { type: 'snapshot', ...params },
        timestamp: await getSeconds(),
      });
    }),

  /** Takes `count` snapshots, one per second. */
  monitorPerformance(params: object = {}, count = 10) {
    for (let index = 0; index < count; index++) {
      const type = `monitor (${index + 1}/${count})`;
      setTimeout(() => PerformanceMonitor.snapshotPerformance({ ...params, type }), index * 1000);
    }
  },

  saveResult: (tag: string) =>
    runIfEnabled(() => {
      const time = dates.format(Date.now(), 'DD-MM-YYYY_HH:mm:ss');
      // The tag is user input, and must not lead to another folder.
      const name = `${tag.replace(/[/\\]/g, '')}_performance_(${time}).json`;
      return systemMonitor.saveReport(name, JSON.stringify(results));
    }),
};

import { dates } from '@/platform/dates';
import { systemMonitor } from '@/platform/systemMonitor';
import { isAndroid, isE2E } from '@/services/utilities';

interface Measurement {
  cpuUsed: string;
  memoryUsed: string;
  params: { type: string };
  /** In seconds, like the times below, since the process began. */
  timestamp: number;
}

interface Results {
  preJStartupTime?: number;
  postJSStartupTime?: number;
  measurements: Measurement[];
}

const BYTES_PER_MB = 1024 * 1024;
const toTwoDecimals = (value: number) => Math.floor(value * 100) / 100;

const isEnabled = isE2E() && !isAndroid();
const results: Results = { measurements: [] };
let measuredStartup = false;

const getTime = async () => toTwoDecimals((await systemMonitor.getTimeSinceStartup()) / 1000);

/** What the system does not tell is left out. */
async function attempt(measure: () => Promise<void>) {
  if (isEnabled) await measure().catch(() => {});
}

/** On the next turn, when the work of the moment is done. */
const measureTime = (name: 'preJStartupTime' | 'postJSStartupTime') =>
  setTimeout(() =>
    attempt(async () => {
      results[name] = await getTime();
    }),
  );

/** Measures the app in end-to-end tests on iOS. Anywhere else it does nothing. */
export const PerformanceMonitor = {
  isEnabled,
  results,

  measurePreJSBootTime: () => void measureTime('preJStartupTime'),

  measureStartupTime() {
    if (!measuredStartup) measureTime('postJSStartupTime');
    measuredStartup = true;
  },

  snapshotPerformance: (params?: { type: string }) =>
    attempt(async () => {
      const memory = await systemMonitor.getMemoryUsage();
      const cpu = await systemMonitor.getCpuUsage();
      results.measurements.push({
        cpuUsed: `${toTwoDecimals(cpu)}%`,
        memoryUsed: `${toTwoDecimals(memory / BYTES_PER_MB)} MB`,
        params: { type: 'snapshot', ...params },
        timestamp: await getTime(),
      });
    }),

  /** A snapshot each second. */
  monitorPerformance(params: object = {}, count = 10) {
    for (let index = 0; index < count; index++) {
      const type = `monitor (${index + 1}/${count})`;
      setTimeout(() => PerformanceMonitor.snapshotPerformance({ ...params, type }), index * 1000);
    }
  },

  saveResult: (tag: string) =>
    attempt(() => {
      const time = dates.format(Date.now(), 'DD-MM-YYYY_HH:mm:ss');
      // The tag is typed by hand, and must not lead to another folder.
      const name = `${tag.replace(/[\\/]/g, '')}_performance_(${time}).json`;
      return systemMonitor.saveReport(name, JSON.stringify(results));
    }),
};

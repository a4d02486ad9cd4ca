/*
 * Reads the metrics from React Native's `performance` object and writes reports below the app's
 * document directory. Where a metric is missing at run time, `required` throws inside an async
 * function, so the caller gets a rejected promise.
 */
import { File, Paths } from 'expo-file-system';
import { settings } from '@/config/settings';
import type { SystemMonitorPort } from './types';

/** React Native's additions to `performance`. */
interface RuntimeMetrics {
  now(): number;
  rnStartupTiming?: { startTime?: number | null };
  memory?: { usedJSHeapSize?: number | null };
}

const metrics: RuntimeMetrics = performance;

function required(value?: number | null) {
  // Testing the type lets 0 through as a real measurement.
  if (typeof value !== 'number') throw new Error('unavailable');
  return value;
}

export const systemMonitor: SystemMonitorPort = {
  getTimeSinceStartup: async () => metrics.now() - required(metrics.rnStartupTiming?.startTime),
  getMemoryUsage: async () => required(metrics.memory?.usedJSHeapSize),
  // No library reports the CPU usage.
  getCpuUsage: () => Promise.reject(new Error('unavailable')),
  saveReport: async (name, text) =>
    new File(Paths.document, settings.performanceResultsDir, name).write(text),
};

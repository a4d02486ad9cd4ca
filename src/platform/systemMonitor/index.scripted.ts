import type { SystemMonitorPort } from './types';

/** The metrics for a test to set, and the saved reports. */
const process = { time: 0, memory: 0, cpu: 0, reports: new Map<string, string>() };

export const systemMonitor = {
  process,
  getTimeSinceStartup: async () => process.time,
  getMemoryUsage: async () => process.memory,
  getCpuUsage: async () => process.cpu,
  saveReport: async (name, text) => void process.reports.set(name, text),
} satisfies SystemMonitorPort & Record<string, unknown>;

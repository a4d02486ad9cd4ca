/*
 * Offers only the time since startup, which `performance.now` counts from the page's start; the
 * rest rejects.
 */
import type { SystemMonitorPort } from './types';

const unavailable = async () => {
  throw new Error('Not available in a browser');
};

export const systemMonitor: SystemMonitorPort = {
  getTimeSinceStartup: async () => performance.now(),
  getMemoryUsage: unavailable,
  getCpuUsage: unavailable,
  saveReport: unavailable,
};

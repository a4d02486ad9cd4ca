import type { SystemMonitorPort } from './types';

const unknown = async () => {
  throw new Error('A browser does not say');
};

export const systemMonitor: SystemMonitorPort = {
  getTimeSinceStartup: async () => performance.now(),
  getMemoryUsage: unknown,
  getCpuUsage: unknown,
  saveReport: unknown,
};

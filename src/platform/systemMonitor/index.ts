import { requireNativeModule } from 'expo';
import { File, Paths } from 'expo-file-system';
import type { SystemMonitorPort } from './types';

/** Only iOS builds for end-to-end tests include this module. */
const monitor = () =>
  requireNativeModule<Omit<SystemMonitorPort, 'saveReport'>>('VelkSystemMonitor');

export const systemMonitor: SystemMonitorPort = {
  getTimeSinceStartup: async () => monitor().getTimeSinceStartup(),
  getMemoryUsage: async () => monitor().getMemoryUsage(),
  getCpuUsage: async () => monitor().getCpuUsage(),
  // The report goes above the app's container, whose name changes with each install.
  saveReport: async (name, text) => new File(Paths.document, '../../..', name).write(text),
};

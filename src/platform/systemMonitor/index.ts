import { requireNativeModule } from 'expo';
import { File, Paths } from 'expo-file-system';
import type { SystemMonitorPort } from './types';

/** Carried by the iOS builds for end-to-end tests only. */
const monitor = () =>
  requireNativeModule<Omit<SystemMonitorPort, 'saveReport'>>('VelkSystemMonitor');

export const systemMonitor: SystemMonitorPort = {
  getTimeSinceStartup: async () => monitor().getTimeSinceStartup(),
  getMemoryUsage: async () => monitor().getMemoryUsage(),
  getCpuUsage: async () => monitor().getCpuUsage(),
  // Above the app's own folder, whose name is another after each installation.
  saveReport: async (name, text) => new File(Paths.document, '../../..', name).write(text),
};

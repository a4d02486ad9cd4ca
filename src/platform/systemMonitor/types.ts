/** What the system says of the app's process. Rejects where it says nothing. */
export interface SystemMonitorPort {
  /** Milliseconds since the process began. */
  getTimeSinceStartup(): Promise<number>;
  /** Bytes. */
  getMemoryUsage(): Promise<number>;
  /** Per cent. */
  getCpuUsage(): Promise<number>;
  /** Leaves a file where the driver of a test finds it. */
  saveReport(name: string, text: string): Promise<void>;
}

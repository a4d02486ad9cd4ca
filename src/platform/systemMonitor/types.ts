/** Process metrics. A metric that the platform does not provide rejects. */
export interface SystemMonitorPort {
  /** Milliseconds since the process began. */
  getTimeSinceStartup(): Promise<number>;
  /** The JavaScript heap, in bytes. */
  getMemoryUsage(): Promise<number>;
  /** Per cent. */
  getCpuUsage(): Promise<number>;
  /** Writes a file where the test runner can collect it. */
  saveReport(name: string, text: string): Promise<void>;
}

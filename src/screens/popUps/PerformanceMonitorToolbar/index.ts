export { PerformanceMonitorToolbar } from './PerformanceMonitorToolbar';

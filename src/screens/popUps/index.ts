export { PerformanceMonitorToolbar } from './PerformanceMonitorToolbar';
export { PromoPopUp } from './PromoPopUp';
export { ReviewPopUp } from './ReviewPopUp';

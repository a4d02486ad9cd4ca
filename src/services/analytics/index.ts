export { Analytics, getAnalyticsUser } from './Analytics';
export * as AnalyticsEvents from './events';
export type { AnalyticsEventName } from './events/AnalyticsEventName';

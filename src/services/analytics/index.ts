export { Analytics, getAnalyticsUser } from './Analytics';
export * as AnalyticsEvents from './events';

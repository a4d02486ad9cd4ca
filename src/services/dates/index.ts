export { getDateFormat } from './dateFormats';
export * from './dates';
export { getBasketballMatchTime, getClockSeconds, getDuration } from './durations';

export { getDateFormat } from './dateFormats';
export * from './dates';
export { getDuration } from './durations';
export { getBasketballMatchTime, getClockSeconds } from './getBasketballMatchTime';
export * from './timestamps';
export { getTimezoneOffset, getTimezoneOffsetInMs } from './timezones';

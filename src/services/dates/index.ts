export { DATE_FORMATS, getDateFormat, TIME_FORMATS } from './dateFormats';
export * from './dates';
export { getDuration, getDurationTimeFormat, stripHour } from './durations';
export { getBasketballMatchTime, getClockSeconds } from './getBasketballMatchTime';
export * from './timestamps';
export { getTimezoneOffset, getTimezoneOffsetInMs } from './timezones';

export * from './dates';
export { getDuration } from './durations';
export { getBasketballMatchTime } from './getBasketballMatchTime';
export * from './moments';
export { DATE_FORMATS, getDateFormat } from './styles';
export { getTimezoneOffset } from './timezones';

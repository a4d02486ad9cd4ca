export {
  CURRENCIES,
  CURRENCY_LIST,
  Currencies,
  type Currency,
  CurrencyKeys,
  formatWithCurrency,
} from './currencies';
export {
  DATE_FORMATS,
  getDate,
  getDateFormat,
  getDateTime,
  getDateTimeLong,
  getTime,
} from './dates';
export { getDuration, getDurationTimeFormat, stripHour, TIME_FORMATS } from './durations';
export { groupNumberByThousands } from './groupNumberByThousands';
export {
  convertISOToUnix,
  convertToDay,
  convertUnixToISO,
  TIME_ZONE_OFFSET,
  time1day,
} from './moments';
export {
  getFormatedStartDate,
  getScheduleBucketSubSection,
  type ScheduleSubSection,
} from './schedule';
export { getTimezoneOffset, getTimezoneOffsetInMs } from './timezones';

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
export { getTimezoneOffset, getTimezoneOffsetInMs } from './timezones';

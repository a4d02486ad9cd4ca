import { dates } from '@/platform/dates';
import { getLanguage } from '@/services/translations';
import { toClock } from '@/services/utilities';

/** Date and time patterns by region, and schedule title patterns by language key. */
export const DATE_FORMATS = {
  scheduleTitleFormat: { default: 'dddd Do MMMM', en_US: 'dddd MMMM Do', tr_TR: 'DD MMMM dddd' },
  US_DATE: 'MM/DD/YYYY',
  EU_DATE: 'DD/MM/YYYY',
  RU_DATE: 'DD.MM.YYYY',
  JP_DATE: 'LL',
  US_TIME: 'h:mm A',
  EU_TIME: 'HH:mm',
  RU_TIME: 'HH:mm',
  JP_TIME: 'LT',
  US_TIME_DATE: 'h:mm A, MM/DD/YY',
  EU_TIME_DATE: 'HH:mm, DD/MM/YY',
  RU_TIME_DATE: 'HH:mm, DD.MM.YY',
  JP_TIME_DATE: 'llll',
  TIME_DATE_LONG: 'LLLL',
} as const;

const REGIONS = ['US', 'RU', 'JP'] as const;

export function getDateFormat(localeKey: string) {
  const region = REGIONS.find(name => localeKey.includes(name)) ?? 'EU';
  return {
    formatDateTime: DATE_FORMATS[`${region}_TIME_DATE`],
    formatDate: DATE_FORMATS[`${region}_DATE`],
    formatTime: DATE_FORMATS[`${region}_TIME`],
  };
}

export const format = {
  ACTION_SHEET_DATE_PICKER: 'YYYY-MM-DD',
  scheduleTitleFormat: DATE_FORMATS.scheduleTitleFormat,
  UPCOMING_LOCALIZED_DATE_FORMAT: 'llll',
  UPCOMING_MATCHES: 'ddd, Do MMMM',
  US_DATE_SELECTOR_TIME: 'dddd Do MMMM YYYY',
} as const;

/** Formats in the selected language and the device's time zone. */
export const formatLocal = (timestamp: number, pattern: string) =>
  dates.format(timestamp, pattern, { locale: getLanguage() });
const getFormats = () => getDateFormat(getLanguage());

export const getDate = (timestamp: number) => formatLocal(timestamp, getFormats().formatDate);
export const getTime = (timestamp: number) => formatLocal(timestamp, getFormats().formatTime);
export const getDateTime = (timestamp: number) =>
  formatLocal(timestamp, getFormats().formatDateTime);
export const getUpcomingDateTime = (timestamp: number) =>
  formatLocal(timestamp, format.UPCOMING_LOCALIZED_DATE_FORMAT);
export const getUpcomingDate = (timestamp: number) =>
  formatLocal(timestamp, format.UPCOMING_MATCHES);
export const getEventStartDateTime = (timestamp: number) =>
  formatLocal(timestamp, `dddd Do MMMM ${getFormats().formatTime}`);

/** Formats in the given language, for a time zone that is `offset` milliseconds behind UTC. */
export const getDateTimeLong = (
  timestamp: number,
  localeKey: string,
  offset = 0,
  pattern: string = DATE_FORMATS.TIME_DATE_LONG,
) => dates.format(timestamp - offset, pattern, { locale: localeKey, utc: true });

const TITLE_FORMATS: Record<string, string> = format.scheduleTitleFormat;

/** Formats a date as the title of a day in a schedule. */
export const getFormatedStartDate = (language: string, date: number) =>
  dates.format(date, TITLE_FORMATS[language] ?? format.scheduleTitleFormat.default, {
    locale: language,
  });

/** The day of the first event, for a schedule that has no title of its own. */
export function getScheduleTitle(items: { startDate?: number }[], fallback: string) {
  const startDate = items[0]?.startDate ?? Number.NaN;
  return Number.isNaN(startDate) ? fallback : getFormatedStartDate(getLanguage(), startDate);
}

/** The options of a day picker; today is at index `daysBehind`. */
export const getDatesArray = (daysBehind: number, daysAhead: number) =>
  Array.from({ length: daysBehind + daysAhead }, (_, index) =>
    formatLocal(dates.addDays(Date.now(), index - daysBehind), 'ddd, Do MMM').toUpperCase(),
  );

type DatePart = number | string;

/** January is month 1. */
export const convertArrayToDate = ([year, month, day]: readonly [DatePart, DatePart, DatePart]) =>
  getDate(new Date(Number(year), Number(month) - 1, Number(day)).getTime());

/** Always in English. */
export const getDateTimeFormatted = (timestamp: number) => dates.format(timestamp, 'MMM D, h:mmA');

/** Timestamps and durations are in milliseconds. */
export const ONE_MINUTE = 60_000;
export const ONE_HOUR = 60 * ONE_MINUTE;
export const ONE_DAY = 24 * ONE_HOUR;

export const convertISOToUnix = (text: string) => Date.parse(text);
export const convertUnixToISO = (time: number) => new Date(time).toISOString();

/** Midnight in the device's time zone. */
export const convertToDay = (time: number) => dates.startOfDay(time);
export const isToday = (time: number) => convertToDay(time) === convertToDay(Date.now());

/** Minutes behind UTC, so positive west of Greenwich. */
const getDeviceOffset = () => new Date().getTimezoneOffset();

/** "-05:00" for 300. */
const formatOffset = (minutesBehind: number) =>
  (minutesBehind > 0 ? '-' : '+') + toClock(Math.abs(minutesBehind));

/** The time zone for the backend: the given offset, else the device's zone. */
export function getTimezoneOffset(offsetMinutes = 0) {
  if (offsetMinutes !== 0) return formatOffset(offsetMinutes);
  try {
    return dates.timezone() || formatOffset(getDeviceOffset());
  } catch {
    return formatOffset(getDeviceOffset());
  }
}

/** Milliseconds behind UTC: of the given offset, else of the device's zone. */
export const getTimezoneOffsetInMs = (offsetMinutes = 0) =>
  (offsetMinutes || getDeviceOffset()) * 60_000;

import { dates } from '../../platform/dates';
import { convertToDay, DATE_FORMATS, getDateFormat, getFormatedStartDate } from '../formats';
import { getLanguage } from '../translations';

export { convertToDay };

export const ONE_MINUTE = 60_000;
export const ONE_HOUR = 60 * ONE_MINUTE;
export const ONE_DAY = 24 * ONE_HOUR;

export const format = {
  ACTION_SHEET_DATE_PICKER: 'YYYY-MM-DD',
  scheduleTitleFormat: DATE_FORMATS.scheduleTitleFormat,
  UPCOMING_LOCALIZED_DATE_FORMAT: 'llll',
  UPCOMING_MATCHES: 'ddd, Do MMMM',
  US_DATE_SELECTOR_TIME: 'dddd Do MMMM YYYY',
} as const;

/** In the selected language and the device's time zone, as all that follows. */
const write = (timestamp: number, pattern: string) =>
  dates.format(timestamp, pattern, { locale: getLanguage() });
const style = () => getDateFormat(getLanguage());

export const getDate = (timestamp: number) => write(timestamp, style().formatDate);
export const getTime = (timestamp: number) => write(timestamp, style().formatTime);
export const getDateTime = (timestamp: number) => write(timestamp, style().formatDateTime);
export const getUpcomingDateTime = (timestamp: number) =>
  write(timestamp, format.UPCOMING_LOCALIZED_DATE_FORMAT);
export const getUpcomingDate = (timestamp: number) => write(timestamp, format.UPCOMING_MATCHES);

const UNPLAYED: Record<string, string> = { ABANDONED: 'A-A', CANCELLED: 'C-C', POSTPONED: 'P-P' };

export const getTimeOrMatchStatus = (timestamp: number, matchStatus: string) =>
  UNPLAYED[matchStatus] ?? getTime(timestamp);

/** The day of the first event, for a schedule that has no title of its own. */
export function getScheduleTitle(items: { startDate?: number }[], fallback: string) {
  const startDate = items[0]?.startDate ?? Number.NaN;
  return Number.isNaN(startDate) ? fallback : getFormatedStartDate(getLanguage(), startDate);
}

/** The days to pick from; today stands after those behind. */
export const getDatesArray = (daysBehind: number, daysAhead: number) =>
  Array.from({ length: daysBehind + daysAhead }, (_, index) =>
    write(dates.addDays(Date.now(), index - daysBehind), 'ddd, Do MMM').toUpperCase(),
  );

type Part = number | string;

/** January is month 1. */
export const convertArrayToDate = ([year, month, day]: readonly [Part, Part, Part]) =>
  getDate(new Date(Number(year), Number(month) - 1, Number(day)).getTime());

export const isToday = (timestamp: number) => convertToDay(timestamp) === convertToDay(Date.now());

/** In English, whatever language is selected. */
export const getDateTimeFormatted = (timestamp: number) => dates.format(timestamp, 'MMM D, h:mmA');

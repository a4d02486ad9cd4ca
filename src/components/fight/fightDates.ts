import type { FightDate } from '@/api/athlete';
import { dates } from '@/platform/dates';
import { getDate } from '@/services/dates';
import { getLanguage } from '@/services/translations';

/** A day without a time is local, whereas `Date` would read "2015-03-21" as UTC. */
function toTimestamp(date: FightDate) {
  if (typeof date === 'string' && !/^\d+-\d+-\d+$/.test(date)) return Date.parse(date);
  const [year, month, day] = typeof date === 'string' ? date.split('-') : date;
  return new Date(Number(year), Number(month) - 1, Number(day)).getTime();
}

/** Uses the language's date format without a pattern. Returns undefined for an unreadable date. */
export function formatFightDate(date: FightDate | undefined, pattern?: string) {
  const timestamp = date ? toTimestamp(date) : Number.NaN;
  if (Number.isNaN(timestamp)) return undefined;
  return pattern ? dates.format(timestamp, pattern, { locale: getLanguage() }) : getDate(timestamp);
}

import type { FightDate } from '@/api/athlete';
import { convertArrayToDate, formatLocal } from '@/services/dates';

/** A day without a time is local, whereas `Date` would read "2015-03-21" as UTC. */
function toDate(date: FightDate) {
  if (typeof date === 'string' && !/^\d+-\d+-\d+$/.test(date)) return new Date(date);
  const [year, month, day] = typeof date === 'string' ? date.split('-') : date;
  return new Date(Number(year), Number(month) - 1, Number(day));
}

/** Uses the language's date format without a pattern. Returns undefined for an unreadable date. */
export function formatFightDate(fightDate: FightDate = '', pattern?: string) {
  const date = toDate(fightDate);
  if (Number.isNaN(date.getTime())) return undefined;
  return pattern
    ? formatLocal(date.getTime(), pattern)
    : convertArrayToDate([date.getFullYear(), date.getMonth() + 1, date.getDate()]);
}

import { dates } from '../../platform/dates';
import { DATE_FORMATS } from './dates';

const TITLE_FORMATS: Record<string, string> = DATE_FORMATS.scheduleTitleFormat;

/** The title of a day in a schedule. */
export const getFormatedStartDate = (language: string, date: number) =>
  dates.format(date, TITLE_FORMATS[language] ?? DATE_FORMATS.scheduleTitleFormat.default, {
    locale: language,
  });

/** The parts of a schedule, which are the keys of their labels too. */
export type ScheduleSubSection = 'liveThisWeek' | 'nextWeek' | 'later';

export function getScheduleBucketSubSection(date: number): ScheduleSubSection {
  const week = dates.startOfWeek(date);
  const now = Date.now();
  if (week === dates.startOfWeek(now)) return 'liveThisWeek';
  return week === dates.startOfWeek(dates.addDays(now, 7)) ? 'nextWeek' : 'later';
}

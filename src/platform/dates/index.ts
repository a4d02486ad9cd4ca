import dayjs from 'dayjs';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import utc from 'dayjs/plugin/utc';
import { lazyModule } from '@/utils/lazyModule';
import type { DatesPort } from './types';

dayjs.extend(utc);
dayjs.extend(localizedFormat);

const languages = lazyModule(() => import('./languages'));

const ENGLISH = 'en';

function knownLanguage(key: string) {
  const name = key.toLowerCase().replace('_', '-');
  return [name, name.split('-')[0] ?? ''].find(known => known in dayjs.Ls) ?? ENGLISH;
}

/** Leaves the day to the library, which declines the month's name after it. */
function withOrdinal(pattern: string, day: number, language: string) {
  const ordinal = String(dayjs.Ls[language]?.ordinal?.(day) ?? '').replace(/[[\]\d]/g, '');
  return pattern.replace(/\[[^\]]*]|Do/g, part =>
    part === 'Do' ? `D${ordinal && `[${ordinal}]`}` : part,
  );
}

export const dates: DatesPort = {
  loadLanguages: async () => void (await languages.load()),
  format(time, pattern, { locale = ENGLISH, utc = false } = {}) {
    const language = knownLanguage(locale);
    const moment = (utc ? dayjs.utc(time) : dayjs(time)).locale(language);
    return moment.format(withOrdinal(pattern, moment.date(), language));
  },
  startOfDay: time => dayjs(time).startOf('day').valueOf(),
  startOfWeek(time) {
    const day = dayjs(time).startOf('day');
    return day.subtract((day.day() + 6) % 7, 'day').valueOf();
  },
  addDays: (time, days) => dayjs(time).add(days, 'day').valueOf(),
  timezone: () => Intl.DateTimeFormat().resolvedOptions().timeZone ?? '',
};

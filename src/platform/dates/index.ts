import dayjs from 'dayjs';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import utc from 'dayjs/plugin/utc';
import { lazyModule } from '@/utils/lazyModule';
import type { DatesPort } from './types';

dayjs.extend(utc);
dayjs.extend(localizedFormat);

const languages = lazyModule(() => import('./languages'));

const ENGLISH = 'en';

function resolveLocale(key: string) {
  const name = key.toLowerCase().replace('_', '-');
  return [name, name.split('-')[0] ?? ''].find(known => known in dayjs.Ls) ?? ENGLISH;
}

/** Keeps a D token in the pattern, because the library inflects the month name after it. */
function withOrdinal(pattern: string, day: number, language: string) {
  const ordinal = String(dayjs.Ls[language]?.ordinal?.(day) ?? '').replace(/[[\]\d]/g, '');
  return pattern.replace(/\[[^\]]*]|Do/g, part =>
    part === 'Do' ? `D${ordinal && `[${ordinal}]`}` : part,
  );
}

export const dates: DatesPort = {
  async loadLanguages() {
    // The locales register themselves, so they also take effect if they arrive after a rejection.
    languages.loadInBackground();
    await languages.load();
  },
  format(time, pattern, { locale = ENGLISH, utc = false } = {}) {
    const language = resolveLocale(locale);
    const date = (utc ? dayjs.utc(time) : dayjs(time)).locale(language);
    return date.format(withOrdinal(pattern, date.date(), language));
  },
  startOfDay: time => dayjs(time).startOf('day').valueOf(),
  startOfWeek(time) {
    const day = dayjs(time).startOf('day');
    return day.subtract((day.day() + 6) % 7, 'day').valueOf();
  },
  addDays: (time, days) => dayjs(time).add(days, 'day').valueOf(),
  addMonths: (time, months) => dayjs(time).add(months, 'month').valueOf(),
  timezone: () => Intl.DateTimeFormat().resolvedOptions().timeZone ?? '',
};

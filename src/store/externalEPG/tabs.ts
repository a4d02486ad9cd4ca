import { dates } from '@/platform/dates';
import { ONE_DAY } from '@/services/dates';
import type { ExternalEPGItem } from './types';

/** Each value is also the label key of the tab's title. */
export const ExternalEPGTabs = { TODAY: 'today', TOMORROW: 'tomorrow', LATER: 'later' } as const;
export type ExternalEPGTabs = (typeof ExternalEPGTabs)[keyof typeof ExternalEPGTabs];

export function getTabRange(tab: ExternalEPGTabs, now = Date.now()) {
  // A day lasts 23 or 25 hours when the clocks change.
  const getMidnight = (daysAhead: number) => dates.addDays(dates.startOfDay(now), daysAhead);
  if (tab === ExternalEPGTabs.TODAY) return { fromTs: now, toTs: getMidnight(1) };
  if (tab === ExternalEPGTabs.TOMORROW) return { fromTs: getMidnight(1), toTs: getMidnight(2) };
  return { fromTs: getMidnight(2), toTs: getMidnight(2) + 365 * ONE_DAY };
}

/** The tab that a range was requested for. At midnight, tomorrow's range becomes today's. */
export function getTabOfRange(fromTs: number, toTs: number, now = Date.now()) {
  if (toTs - fromTs > 2 * ONE_DAY) return ExternalEPGTabs.LATER;
  return fromTs > now ? ExternalEPGTabs.TOMORROW : ExternalEPGTabs.TODAY;
}

/** Today has no lower bound, so that the running programme stays in the list. */
export const filterAndSort = (
  items: ExternalEPGItem[],
  isToday: boolean,
  fromTs = Date.now(),
  toTs = Date.now() + ONE_DAY,
) =>
  items
    .filter(({ startTime }) => (isToday || startTime >= fromTs) && startTime < toTs)
    .sort((one, other) => one.startTime - other.startTime);

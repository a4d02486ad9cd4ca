import { convertToDay, ONE_DAY } from '@/services/dates';
import type { ExternalEPGItem } from './types';

/** Each value is also the label key of the tab's title. */
export const ExternalEPGTabs = { TODAY: 'today', TOMORROW: 'tomorrow', LATER: 'later' } as const;
export type ExternalEPGTabs = (typeof ExternalEPGTabs)[keyof typeof ExternalEPGTabs];

export function getTabRange(tab: ExternalEPGTabs, now = Date.now()) {
  if (tab === ExternalEPGTabs.TODAY) return { fromTs: now, toTs: convertToDay(now) + ONE_DAY };
  const isTomorrow = tab === ExternalEPGTabs.TOMORROW;
  const fromTs = convertToDay(now + (isTomorrow ? 1 : 2) * ONE_DAY);
  return { fromTs, toTs: fromTs + (isTomorrow ? 1 : 365) * ONE_DAY };
}

/** The tab that a range was requested for. At midnight, tomorrow's range becomes today's. */
export function getTabOfRange(fromTs: number, toTs: number, now = Date.now()) {
  if (toTs - fromTs > ONE_DAY) return ExternalEPGTabs.LATER;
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

import { type ContentItem, getContentKey } from '@/api/contentModel';
import { dates } from '@/platform/dates';
import { getFormatedStartDate } from '@/services/dates';
import type { RootState } from '@/store/slices';
import { getContentStartDate } from './baseSelectors';

/** The parts of a schedule; each is also a label key. */
type ScheduleSubSection = 'liveThisWeek' | 'nextWeek' | 'later';

export function getScheduleBucketSubSection(date: number): ScheduleSubSection {
  const week = dates.startOfWeek(date);
  const now = Date.now();
  if (week === dates.startOfWeek(now)) return 'liveThisWeek';
  return week === dates.startOfWeek(dates.addDays(now, 7)) ? 'nextWeek' : 'later';
}

interface ScheduleBucket {
  bucketId: string;
  contentList: (ContentItem | string)[];
}

/** Finds the first bucket of each part of the schedule: this week, next week and later. */
export function getScheduleSubSections(state: RootState, buckets: ScheduleBucket[]) {
  const seen = new Set<ScheduleSubSection>();
  const subSections: Record<string, { label: ScheduleSubSection }> = {};
  for (const { bucketId, contentList } of buckets) {
    const [first] = contentList;
    if (!first) continue;
    const key = typeof first === 'string' ? first : getContentKey(first);
    const label = getScheduleBucketSubSection(getContentStartDate(state, key) ?? 0);
    if (seen.has(label)) continue;
    seen.add(label);
    subSections[bucketId] = { label };
  }
  return subSections;
}

/** The day of the first item that has a start date, or ''. */
export function getScheduleBucketTitle(language: string, items: ContentItem[]) {
  const startDate = items.find(item => item.startDate)?.startDate;
  return startDate ? getFormatedStartDate(language, startDate) : '';
}

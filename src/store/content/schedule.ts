import { type ContentItem, getContentKey } from '@/api/contentModel';
import { dates } from '@/platform/dates';
import type { RootState } from '@/store/slices';

/** The parts of a schedule; each is also a label key. */
type ScheduleSubSection = 'liveThisWeek' | 'nextWeek' | 'later';

function getSubSection(date: number): ScheduleSubSection {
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
export function getScheduleSubSections({ content }: RootState, buckets: ScheduleBucket[]) {
  const seen = new Set<ScheduleSubSection>();
  const subSections: Record<string, { label: ScheduleSubSection }> = {};
  for (const { bucketId, contentList } of buckets) {
    const [first] = contentList;
    if (!first) continue;
    const key = typeof first === 'string' ? first : getContentKey(first);
    const label = getSubSection(content.contents[key]?.startDate ?? 0);
    if (seen.has(label)) continue;
    seen.add(label);
    subSections[bucketId] = { label };
  }
  return subSections;
}

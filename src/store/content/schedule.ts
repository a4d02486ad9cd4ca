import { type ContentItem, getContentKey } from '@/api/contentModel';
import { dates } from '@/platform/dates';
import type { RootState } from '@/store/slices';

/** The parts of a schedule, which are the keys of their labels too. */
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

/** Which buckets open a part of the schedule: the first of this week, of the next, and of later. */
export function getScheduleSubSections({ content }: RootState, buckets: ScheduleBucket[]) {
  const opened = new Set<ScheduleSubSection>();
  const subSections: Record<string, { label: ScheduleSubSection }> = {};
  for (const { bucketId, contentList } of buckets) {
    const [first] = contentList;
    if (!first) continue;
    const key = typeof first === 'string' ? first : getContentKey(first);
    const label = getSubSection(content.contents[key]?.startDate ?? 0);
    if (opened.has(label)) continue;
    opened.add(label);
    subSections[bucketId] = { label };
  }
  return subSections;
}

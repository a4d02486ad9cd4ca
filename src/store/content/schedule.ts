import { type ContentItem, getContentKey } from '../../api/contentModel';
import {
  getFormatedStartDate,
  getScheduleBucketSubSection,
  type ScheduleSubSection,
} from '../../services/formats';
import type { RootState } from '../slices';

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
    const label = getScheduleBucketSubSection(content.contents[key]?.startDate ?? 0);
    if (opened.has(label)) continue;
    opened.add(label);
    subSections[bucketId] = { label };
  }
  return subSections;
}

export function getScheduleBucketTitle(language: string, items: ContentItem[]) {
  const startDate = items.find(item => item.startDate)?.startDate;
  return startDate ? getFormatedStartDate(language, startDate) : '';
}

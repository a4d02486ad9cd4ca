import type { ContentItem } from '@/api/contentModel';
import { dates } from '@/platform/dates';

function getGroup({ startDate }: ContentItem) {
  const isThisWeek = startDate && dates.startOfWeek(startDate) === dates.startOfWeek(Date.now());
  return isThisWeek ? 'liveThisWeek' : 'later';
}

/** The label above a row that starts a group. The first event is featured and is in no group. */
export function getHeading(events: readonly ContentItem[], index: number) {
  const [previous, event] = [events[index - 1], events[index]];
  if (!previous || !event) return undefined;
  const group = getGroup(event);
  return index === 1 || group !== getGroup(previous) ? group : undefined;
}

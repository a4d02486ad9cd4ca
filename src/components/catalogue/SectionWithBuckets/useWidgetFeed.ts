import { useEffect, useRef } from 'react';
import type { ContentBucket, ContentItem } from '@/api/contentModel';
import { WidgetManager } from './WidgetManager';

const toEvent = ({ id, title = '', startDate, endDate, thumbnailUrl = '' }: ContentItem) => ({
  id: String(id),
  title,
  startDate: String(startDate),
  endDate: String(endDate),
  thumbnailUrl,
});

/** Passes the first row of the schedule to the home screen widget once it has events. */
export function useWidgetFeed(bucket?: ContentBucket) {
  const events = bucket?.contentList ?? [];
  const hadEvents = useRef(events.length > 0);
  useEffect(() => {
    const hasEvents = events.length > 0;
    if (hasEvents && !hadEvents.current) {
      WidgetManager.setLocalisation();
      WidgetManager.setUpcomingEvents(events.map(toEvent));
    }
    hadEvents.current = hasEvents;
  });
}

/*
 * Sends the events of a bucket to the Android widget when its list goes from empty to filled. The
 * hook remembers in a ref whether the previous render had events, and WidgetManager makes the
 * platform check and the native calls.
 */
import { useEffect, useRef } from 'react';
import type { ContentBucket, ContentItem } from '@/api/contentModel';
import { upcomingWidget } from '@/platform/upcomingWidget';
import type { UpcomingEvent } from '@/platform/upcomingWidget/types';
import { getLabel, getLanguage } from '@/services/translations';
import { isAndroid } from '@/services/utilities';
import { getStore } from '@/store';
import { getIsRightToLeft } from '@/store/language/selectors';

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
  // This starts as true when the first render already has events, so the effect acts on a later
  // change from empty to filled.
  const hadEvents = useRef(events.length > 0);
  // Without a dependency list this runs after every render, and the ref limits the sending. List
  // lengths of 0, 5, 6, 0, 3 send at 5 and again at 3.
  useEffect(() => {
    const hasEvents = events.length > 0;
    if (hasEvents && !hadEvents.current) {
      WidgetManager.setLocalisation();
      WidgetManager.setUpcomingEvents(events.map(toEvent));
    }
    hadEvents.current = hasEvents;
  });
}

/** Updates the home screen widget of upcoming events, which only Android has. */
const WidgetManager = {
  setUpcomingEvents(events: UpcomingEvent[]) {
    if (isAndroid()) upcomingWidget.setUpcomingEvents(events);
  },

  setLocalisation() {
    if (!isAndroid()) return;
    const [language, region] = getLanguage().split('_');
    upcomingWidget.setLocalisation({
      isRtl: getIsRightToLeft(getStore().getState()),
      language: language || 'en',
      region: region || 'US',
      translation: {
        translation_no_result: getLabel('widgetNoUpcoming'),
        translation_title: getLabel('widgetUpcoming'),
      },
    });
  },
};

import type { UpcomingEvent, UpcomingWidgetPort, WidgetLocalisation } from './types';

/** The updates sent to the widget, in order. */
const given: (UpcomingEvent[] | WidgetLocalisation)[] = [];

export const upcomingWidget = {
  given,
  setUpcomingEvents: events => void given.push(events),
  setLocalisation: localisation => void given.push(localisation),
} satisfies UpcomingWidgetPort & Record<string, unknown>;

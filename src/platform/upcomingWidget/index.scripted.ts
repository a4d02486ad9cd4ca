import type { UpcomingEvent, UpcomingWidgetPort, WidgetLocalisation } from './types';

/** Remembers what the widget was given, in order. */
const given: (UpcomingEvent[] | WidgetLocalisation)[] = [];

export const upcomingWidget = {
  given,
  setUpcomingEvents: events => void given.push(events),
  setLocalisation: localisation => void given.push(localisation),
} satisfies UpcomingWidgetPort & Record<string, unknown>;

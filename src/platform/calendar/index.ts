import * as Calendar from 'expo-calendar/legacy';
import { Platform } from 'react-native';
import type { CalendarEvent, CalendarPort } from './types';

// In a new task, Android would report the result before the dialog has closed.
const PRESENTATION = { startNewActivityTask: false };

/** Android's dialog reports neither its outcome nor an id, so the event has to be looked up. */
async function findEventId({ title, startDate, endDate }: CalendarEvent) {
  const calendarIds = (await Calendar.getCalendarsAsync()).map(({ id }) => id);
  if (calendarIds.length === 0) return undefined;
  const events = await Calendar.getEventsAsync(calendarIds, new Date(startDate), new Date(endDate));
  return events.find(event => event.title === title)?.id;
}

export const calendar: CalendarPort = {
  async viewEvent({ eventId }) {
    // Android would open the calendar app even for a missing event; this call rejects instead.
    await Calendar.getEventAsync(eventId);
    await Calendar.openEventInCalendarAsync({ id: eventId }, PRESENTATION);
  },

  async createEvent(event) {
    const { eventId: _, ...fields } = event;
    const { action, id } = await Calendar.createEventInCalendarAsync(fields, PRESENTATION);
    if (Platform.OS === 'android') return { identifier: await findEventId(event) };
    return action === Calendar.CalendarDialogResultActions.saved && id ? { identifier: id } : {};
  },
};

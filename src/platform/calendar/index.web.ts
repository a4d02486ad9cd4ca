// A browser has no calendar. This stand-in remembers the events, and downloads each as a file.
import { alert } from '@/platform/alert';
import { storage } from '@/platform/storage';
import { toICalendar } from './iCalendar';
import type { CalendarEvent, CalendarPort } from './types';

/**
 * The prefix keeps these entries apart from other keys in the shared storage.
 */
const getKey = (id: string) => `standInCalendar.${id}`;

/** Resolves to whether the user chose `action`. */
function prompt(event: CalendarEvent, action: string, dismiss: string) {
  const format = new Intl.DateTimeFormat('en', { dateStyle: 'full', timeStyle: 'short' });
  const time = format.formatRange(new Date(event.startDate), new Date(event.endDate));
  return new Promise<boolean>(resolve =>
    alert(
      event.title,
      [time, event.location].filter(Boolean).join('\n'),
      [
        { text: action, onPress: () => resolve(true) },
        { text: dismiss, style: 'cancel', onPress: () => resolve(false) },
      ],
      { cancelable: true },
    ),
  );
}

/**
 * The file travels inside the link's own URL, so no server is involved. Encoding keeps line breaks
 * and characters such as `#` from cutting the URL short.
 */
function download(event: CalendarEvent) {
  const link = document.createElement('a');
  link.href = `data:text/calendar;charset=utf-8,${encodeURIComponent(toICalendar(event))}`;
  link.download = `${event.title || 'event'}.ics`;
  link.click();
}

export const calendar: CalendarPort = {
  // Storage only tells whether the event exists; the details on display come from the caller's
  // `event`. Deleting removes the key, so a later view of the same id rejects.
  async viewEvent(event) {
    const key = getKey(event.eventId);
    if (!(await storage.get(key))) throw new Error('The calendar has no such event');
    if (await prompt(event, 'Delete event', 'Done')) await storage.remove(key);
  },

  async createEvent(event) {
    if (!(await prompt(event, 'Add event', 'Cancel'))) return {};
    // The creation time in milliseconds serves as the id. It is stored before the download and
    // replaces the event's own `eventId`, so the UID in the file matches the identifier returned.
    const identifier = String(Date.now());
    await storage.set(getKey(identifier), event.startDate);
    download({ ...event, eventId: identifier });
    return { identifier };
  },
};

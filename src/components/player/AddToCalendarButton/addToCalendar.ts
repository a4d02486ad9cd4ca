/*
 * Shows an item in the device calendar, creating the event when it cannot be opened. The
 * identifier the calendar returns is stored under a key built from the item's id, and a later call
 * reads it back to look the same event up. Errors other than a failed lookup reach the user as an
 * alert.
 */
import type { ContentItem } from '@/api/contentModel';
import { checkAndRequestPermission } from '@/navigation';
import { calendar } from '@/platform/calendar';
import type { CalendarEvent } from '@/platform/calendar/types';
import { storage } from '@/platform/storage';
import { callErrorAlert } from '@/services/alerts';
import { Analytics } from '@/services/analytics';
import { getLabel } from '@/services/translations';
import { getEndDate } from '../getEndDate';

function toCalendarEvent(item: ContentItem, eventId: string): CalendarEvent {
  // An undefined start date becomes NaN, on which toISOString throws; the caller's outer catch
  // then shows the alert.
  const { title = '', description, location, startDate = Number.NaN } = item;
  return {
    title,
    startDate: new Date(startDate).toISOString(),
    endDate: new Date(getEndDate(item)).toISOString(),
    location,
    notes: description,
    eventId,
  };
}

/** Opens the item's calendar event, or offers to create it if the calendar has none. */
export async function addToCalendar(item: ContentItem) {
  try {
    if (!(await checkAndRequestPermission('calendar', getLabel('calendar')))) return;
    const key = `calendar_${item.id}`;
    const event = toCalendarEvent(item, (await storage.get(key)) ?? '');
    try {
      await calendar.viewEvent(event);
    } catch {
      const { identifier } = await calendar.createEvent(event);
      // Without an identifier, nothing is stored or tracked, so storage stays as it was for the
      // next call.
      if (!identifier) return;
      await storage.set(key, identifier);
      Analytics.track('calendar.add', { id: item.id, title: item.title });
    }
  } catch (error) {
    callErrorAlert(error);
  }
}

/*
 * Writes one event as iCalendar text, whose lines the format separates with CRLF.
 */
import type { CalendarEvent } from './types';

/**
 * Escaping has to come first, or it would double the backslash of each `\n` that the second step
 * writes.
 */
const toText = (text = '') => text.replace(/[\\;,]/g, '\\$&').replace(/\r\n?|\n/g, '\\n');
/**
 * `1970-01-01T00:00:00.000Z` becomes `19700101T000000Z`.
 */
const toDate = (isoDate: string) => isoDate.replace(/[-:]|\.\d+/g, '');

/** The event as the contents of an .ics file. */
export const toICalendar = (event: CalendarEvent) =>
  [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Velk//EN',
    'BEGIN:VEVENT',
    `UID:${event.eventId}`,
    `DTSTAMP:${toDate(new Date().toISOString())}`,
    `DTSTART:${toDate(event.startDate)}`,
    `DTEND:${toDate(event.endDate)}`,
    `SUMMARY:${toText(event.title)}`,
    `LOCATION:${toText(event.location)}`,
    `DESCRIPTION:${toText(event.notes)}`,
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ].join('\r\n');

import type { CalendarEvent, CalendarPort } from './types';

interface ScriptedCalendar extends CalendarPort {
  /** The saved events by id. */
  events: Map<string, CalendarEvent>;
  /** The ids of the events that were opened for viewing. */
  viewed: string[];
  /** How the next creating dialog ends. */
  outcome: 'save' | 'cancel' | 'fail';
}

let lastId = 0;

export const calendar: ScriptedCalendar = {
  events: new Map(),
  viewed: [],
  outcome: 'save',
  async viewEvent({ eventId }) {
    if (!calendar.events.has(eventId)) throw new Error('The calendar has no such event');
    calendar.viewed.push(eventId);
  },
  async createEvent(event) {
    if (calendar.outcome === 'fail') throw new Error('The calendar could not be opened');
    if (calendar.outcome === 'cancel') return {};
    const identifier = `event-${++lastId}`;
    calendar.events.set(identifier, event);
    return { identifier };
  },
};

export interface CalendarEvent {
  title: string;
  /** `startDate` and `endDate` are ISO 8601 strings. */
  startDate: string;
  endDate: string;
  location?: string;
  notes?: string;
  /** The calendar's id of the event; empty if it has not been added. */
  eventId: string;
}

/** The device calendar's own dialogs. They need the `calendar` permission. */
export interface CalendarPort {
  /** Rejects if the calendar has no event with that `eventId`. */
  viewEvent(event: CalendarEvent): Promise<void>;
  /** Opens a prefilled dialog. There is no identifier if the user cancels. */
  createEvent(event: CalendarEvent): Promise<{ identifier?: string }>;
}

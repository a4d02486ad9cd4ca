/**
 * Dates arrive as strings and are stored that way; reading the stored content turns them into
 * numbers, which are compared with the current time in milliseconds.
 */
export interface UpcomingEvent {
  id: string;
  title: string;
  startDate: string;
  endDate: string;
  thumbnailUrl: string;
}

export interface WidgetLocalisation {
  isRtl: boolean;
  language: string;
  region: string;
  translation: { translation_no_result: string; translation_title: string };
}

/** The home screen's widget of upcoming events, on Android. */
export interface UpcomingWidgetPort {
  setUpcomingEvents(events: UpcomingEvent[]): void;
  setLocalisation(localisation: WidgetLocalisation): void;
}

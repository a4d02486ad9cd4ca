// Android renders the widget while the app is closed too, so its content is kept in storage.
import { storage } from '@/platform/storage';
import * as s from '@/utils/schema';
import type { UpcomingEvent, WidgetLocalisation } from './types';

const EVENTS_KEY = 'upcomingWidget.events';
const LOCALISATION_KEY = 'upcomingWidget.localisation';
/** Each row is sent to the launcher as a bitmap, and their total size is limited. */
const MAX_EVENTS = 10;

const time = s.map(s.string, Number);
const eventsSchema = s.array(
  s.object({
    id: s.string,
    title: s.string,
    startDate: time,
    endDate: time,
    thumbnailUrl: s.withDefault(s.string, ''),
  }),
);
const localisationSchema = s.object({
  isRtl: s.boolean,
  language: s.string,
  region: s.string,
  translation: s.object({ translation_no_result: s.string, translation_title: s.string }),
});

export interface WidgetContent {
  events: s.Infer<typeof eventsSchema>;
  /** Undefined until the app has shown the schedule once. */
  localisation?: WidgetLocalisation;
}

export const saveEvents = (events: UpcomingEvent[]) =>
  storage.set(EVENTS_KEY, JSON.stringify(events));

export const saveLocalisation = (localisation: WidgetLocalisation) =>
  storage.set(LOCALISATION_KEY, JSON.stringify(localisation));

/** Leaves out the events that have ended; one without an end is shown until it starts. */
export async function readContent(): Promise<WidgetContent> {
  const events = s.tryParseJson(eventsSchema, await storage.get(EVENTS_KEY)) ?? [];
  return {
    events: events
      .filter(({ startDate, endDate }) => startDate > 0 && (endDate || startDate) > Date.now())
      .slice(0, MAX_EVENTS),
    localisation: s.tryParseJson(localisationSchema, await storage.get(LOCALISATION_KEY)),
  };
}

import * as s from '@/utils/schema';

// Rounds and sections are chosen by index and cells are matched by position, so a malformed one
// becomes empty and keeps its place.

const text = s.withDefault(s.map(s.either(s.string, s.number), String), '');
const rows = s.optional(s.array(s.record(text)));
const section = s.optional(s.object({ title: text, rows }));
const round = s.optional(s.object({ title: text, tabs: s.optional(s.array(section)) }));

/** The `eventSchedule` of a video: a day's rounds, each with its tables of results. */
export const eventScheduleSchema = s.object({
  columnsTranslations: s.optional(s.record(s.optional(s.array(s.object({ value: text }))))),
  sections: s.optional(s.array(round)),
});

export type EventSchedule = s.Infer<typeof eventScheduleSchema>;

/*
 * Describes fight data as it arrives in two ways: inside a fetched event, and in published
 * messages that update a fight. Both are built from one set of fields, so a field added there is
 * read from both sources. The two athletes sit under `red` and `blue`, and either may be missing.
 */
import { contentId, list, optionalId, optionalObject } from '@/api/contentModel/schemas';
import * as s from '@/utils/schema';

const text = s.clearable(s.string);
const count = s.clearable(s.number);
const flag = s.clearable(s.boolean);

/**
 * The stats are an open record instead of fixed keys, so a stat name that the app does not list
 * still parses. A value may be a number, a string or null, and readers have to handle all three.
 */
export const athleteSchema = s.object({
  fighterId: optionalId,
  firstName: text,
  lastName: text,
  description: text,
  record: s.clearable(s.object({ wins: count, losses: count, draws: count })),
  images: s.clearable(s.array(s.object({ mediaType: s.string, imgUrl: s.string }))),
  winner: flag,
  stats: s.clearable(s.record(s.either(s.either(s.number, s.string), s.oneOf([null])))),
});

/** The fields that a fight and its updates share. */
const fightFields = {
  fightId: contentId,
  fightRef: optionalObject({ id: contentId }),
  card: text,
  title: text,
  live: flag,
  hasFinalStats: flag,
  status: text,
  currentRound: count,
  /** The time elapsed in the round, as in "4:13". */
  currentRoundTime: text,
  result: s.clearable(s.object({ method: text, endTime: text, endRound: count })),
  red: s.optional(athleteSchema),
  blue: s.optional(athleteSchema),
};

export const fightSchema = s.object(fightFields);

export const listedEventSchema = s.object({
  eventId: contentId,
  title: s.stringOrEmpty,
  description: s.optionalString,
  live: s.optionalBoolean,
});

export const eventsSchema = s.object({
  upcomingEvents: list(listedEventSchema),
  pastEvents: list(listedEventSchema),
});

export const eventSchema = s.object({
  eventId: contentId,
  venue: optionalObject({
    name: s.optionalString,
    city: s.optionalString,
    country: s.optionalString,
  }),
  fights: list(fightSchema),
});

/**
 * The payload sits one level down, under `message`, and adds the event id to the fields of a
 * fight.
 */
export const fightPublicationSchema = s.object({
  message: s.object({ ...fightFields, eventId: optionalId }),
});

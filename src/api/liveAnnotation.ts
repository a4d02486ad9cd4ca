import { http } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import type { ValueOf } from '@/utils/valueOf';
import { idAsString, list, optionalObject, reference } from './contentModel/schemas';
import { parseBody } from './responseBody';

export const MetadataType = {
  FOOTBALL_GOAL: 'FOOTBALL_GOAL',
  FOOTBALL_MISSED_PENALTY: 'FOOTBALL_MISSED_PENALTY',
  FOOTBALL_CARD: 'FOOTBALL_CARD',
  FOOTBALL_PERIOD_EVENT: 'FOOTBALL_PERIOD_EVENT',
} as const;
export type MetadataType = ValueOf<typeof MetadataType>;

export const MetadataEvents = {
  FIRST_HALF_START: 'FIRST_HALF_START',
  FIRST_HALF_END: 'FIRST_HALF_END',
  SECOND_HALF_START: 'SECOND_HALF_START',
  SECOND_HALF_END: 'SECOND_HALF_END',
  EXTRA_FIRST_HALF_START: 'EXTRA_FIRST_HALF_START',
  EXTRA_FIRST_HALF_END: 'EXTRA_FIRST_HALF_END',
  EXTRA_SECOND_HALF_START: 'EXTRA_SECOND_HALF_START',
  EXTRA_SECOND_HALF_END: 'EXTRA_SECOND_HALF_END',
  SHOOTOUT_START: 'SHOOTOUT_START',
} as const;
export type MetadataEvents = ValueOf<typeof MetadataEvents>;

/** Differs from `FootballGoalType`, whose own goal is "OWN". */
export const GoalType = {
  GOAL: 'GOAL',
  OWN_GOAL: 'OWN_GOAL',
  PENALTY: 'PENALTY',
} as const;
export type GoalType = ValueOf<typeof GoalType>;

export const CardType = {
  RED: 'RED',
  YELLOW: 'YELLOW',
  SECOND_YELLOW: 'SECOND_YELLOW',
  STRAIGHT_RED: 'STRAIGHT_RED',
} as const;
export type CardType = ValueOf<typeof CardType>;

export const Card = {
  RED: 'RED',
  YELLOW: 'YELLOW',
} as const;

export const BookingReason = {
  FOUL: 'FOUL',
  HANDBALL: 'HANDBALL',
  REFEREE_ABUSE: 'REFEREE_ABUSE',
  CROWD_INTERACTION: 'CROWD_INTERACTION',
  VIOLENT_CONDUCT: 'VIOLENT_CONDUCT',
  TIME_WASTING: 'TIME_WASTING',
  ARGUMENT: 'ARGUMENT',
  EXCESSIVE_CELEBRATION: 'EXCESSIVE_CELEBRATION',
  SIMULATION: 'SIMULATION',
  OTHER: 'OTHER',
} as const;

const team = s.object({
  shortName: s.stringOrEmpty,
  /** The club's id in the data feed. */
  externalId: s.optional(reference),
});
export type AnnotatedTeam = s.Infer<typeof team>;

export const liveAnnotationSourceFields = {
  /** The absolute URL of the annotations document. */
  json: s.optionalString,
  live: optionalObject({ channelName: s.string }),
  metadata: optionalObject({ homeTeam: s.optional(team), awayTeam: s.optional(team) }),
  type: s.optionalString,
};
/** The part of a video's playback info that announces its annotations. */
export type LiveAnnotationSource = s.ObjectOf<typeof liveAnnotationSourceFields> & { json: string };

const annotationSchema = s.object({
  id: idAsString,
  /** The instant in the stream that the player seeks to. */
  utcTimestamp: s.string,
  metadata: s.object({
    type: s.openEnum<MetadataType>(),
    event: s.optionalEnum<MetadataEvents>(),
    /** The minute of the match. */
    matchTime: s.optional(s.numberOrString),
    goalType: s.optionalEnum<GoalType>(),
    cardType: s.optionalEnum<CardType>(),
    team: optionalObject({ externalId: reference }),
    player: optionalObject({ name: s.string }),
  }),
});
export type LiveAnnotation = s.Infer<typeof annotationSchema>;

/** Unlike the statistics channels, the annotations channel has no `message` wrapper. */
export const liveAnnotationMessageSchema = s.object({
  delete: list(reference),
  upsert: list(annotationSchema),
});
export type LiveAnnotationMessage = s.Infer<typeof liveAnnotationMessageSchema>;

const documentSchema = s.object({ annotations: s.array(annotationSchema) });

export const LiveAnnotationApi = {
  /** The document may be on any host, so the request carries no bearer token. */
  get: (url: string) => parseBody(documentSchema, http().fetch(url, {}), 'annotations'),
};

/*
 * Derives the fight types from the schemas, so that a changed schema changes its type as well and
 * the two cannot drift apart. The imports are type-only and load nothing at run time.
 */
import type { Infer } from '@/utils/schema';
import type * as schemas from './schemas';

export type FightEvent = Infer<typeof schemas.listedEventSchema>;
export type FightEventsResponse = Infer<typeof schemas.eventsSchema>;
export type FightEventDetails = Infer<typeof schemas.eventSchema>;
export type FightStat = Infer<typeof schemas.fightSchema>;
export type LiveStatAthlete = Infer<typeof schemas.athleteSchema>;

export type FightPublication = Infer<typeof schemas.fightPublicationSchema>;
/** Its `fightId` is the `fightRef.id` of the fight that it updates. */
export type FightLiveStatMessage = FightPublication['message'];

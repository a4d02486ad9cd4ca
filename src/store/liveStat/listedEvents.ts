import type {
  FightEventsResponse,
  FightLiveStatMessage,
  FightStat,
  LiveStatAthlete,
} from '@/api/liveStat';
import { mergeDeep } from '@/utils/merge';

/** Lists the next event and every live one, then the past events. */
function normalizeEventsData({ upcomingEvents, pastEvents }: FightEventsResponse) {
  const listed = [
    ...upcomingEvents
      .filter((event, index) => event.live || index === 0)
      .map(event => ({ ...event, past: false })),
    ...pastEvents.map(event => ({ ...event, past: true })),
  ];
  return {
    eventIds: [...new Set(listed.map(({ eventId }) => String(eventId)))],
    events: Object.fromEntries(listed.map(event => [event.eventId, event])),
  };
}

const withoutId = ({ fighterId: _, ...athlete }: LiveStatAthlete) => athlete;

/** An update carries the feed's ids, which must not replace the stored ones. */
const applyUpdate = (
  fight: Partial<FightStat> | null,
  { eventId: _event, fightId: _fight, red, blue, ...fields }: FightLiveStatMessage,
) =>
  mergeDeep<Partial<FightStat>>(fight ?? {}, {
    ...fields,
    red: red && withoutId(red),
    blue: blue && withoutId(blue),
  });

export const LiveStatTransformer = { normalizeEventsData, applyUpdate };

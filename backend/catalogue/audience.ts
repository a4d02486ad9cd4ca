/*
 * Works out, per request, how the shared catalogue looks to one user at one moment. The session
 * gives the user, the realm header and the request pick the catalogue, and the user's memory adds
 * favourites and viewing history. Items stay untouched in the catalogue: access level, live state
 * and progress are put on copies. Events switched by hand are shared by the users of a realm and
 * outlive the request.
 */
import type { FastifyRequest } from 'fastify';
import {
  type ContentItem,
  isContentTypeLive,
  isContentTypeVod,
  isRawChannel,
  type RawChannel,
  type RawItem,
} from '@/api/contentModel';
import type { Sessions } from '../sessions/sessions';
import { catalogueFor } from './editions';
import { createMemories } from './memories';
import { programmesOf } from './schedule';

const HOUR = 3_600_000;

/** Names the days of a time zone; one that nobody knows counts as that of Greenwich. */
function datesIn(timeZone = 'UTC') {
  try {
    // An unknown time zone makes this constructor throw a RangeError. The en-CA locale writes
    // dates as year-month-day, which serves as the key of a day.
    return new Intl.DateTimeFormat('en-CA', { timeZone });
  } catch {
    // Called without an argument it uses UTC, which is valid, so the recursion ends after one
    // step.
    return datesIn();
  }
}

/**
 * Days come out in the order of their first event, because a Map keeps insertion order. The events
 * must be sorted by start for the days to be in order too.
 */
function byDay(events: ContentItem[], timeZone?: string) {
  const dates = datesIn(timeZone);
  const days = new Map<string, ContentItem[]>();
  for (const event of events) {
    const day = dates.format(event.startDate);
    days.set(day, [...(days.get(day) ?? []), event]);
  }
  return [...days.values()];
}

/** Who looks at the catalogue, and how it looks to them. */
export function createAudience(sessions: Sessions) {
  const memoryOf = createMemories();
  /** Events that were started or ended by hand, by realm and event. */
  const switched = new Map<string, boolean>();

  // Everything below uses the one `now` taken here, so an event cannot be both live and upcoming
  // within a response.
  function viewerOf(request: FastifyRequest) {
    const user = sessions.getUser(request);
    const { realm } = request.headers;
    const catalogue = catalogueFor(request);
    const memory = memoryOf(user, String(realm), catalogue);
    const now = Date.now();
    // Object() turns a missing query into an empty object, which can be destructured.
    const { zo: zone }: { zo?: string } = Object(request.query);

    const accessTo = ({ accessLevel }: RawItem) =>
      accessLevel === 'GRANTED_ON_SIGN_IN' && !user.isGuest ? 'GRANTED' : accessLevel;

    // A switch by hand outranks the times. Otherwise the start is included and the end excluded,
    // and an event without dates is not live.
    const isLive = ({ id, startDate = 0, endDate = 0 }: ContentItem) =>
      switched.get(`${realm} ${id}`) ?? (startDate <= now && now < endDate);

    /** What the channel of an event shows, and next. */
    function onChannel({ programmingInfo }: ContentItem) {
      const channel = catalogue.channels.find(
        ({ card }) => card.channelId === programmingInfo?.channelId,
      );
      if (!channel) return {};
      const coming = programmesOf(channel, now, now + 6 * HOUR);
      // If no programme has started yet, `current` stays undefined and the first coming one
      // becomes `next`.
      const current = coming.find(({ startDate }) => Date.parse(startDate) <= now);
      const next = coming.find(programme => programme !== current);
      const { channelId } = channel.card;
      // Without a current programme the event keeps its own thumbnail and description.
      return {
        ...(current && { thumbnailUrl: current.thumbnailUrl, description: current.episode }),
        favouriteChannel: memory.favouriteChannels.includes(channelId),
        programmingInfo: { channelId, currentProgramme: current, nextProgramme: next },
      };
    }

    /** An item as this user gets it. */
    function see<Item extends RawItem>(item: Item): Item {
      const seen = { ...item, accessLevel: accessTo(item) };
      if (isRawChannel(item)) return seen;
      if (isContentTypeLive(item.type)) {
        return { ...seen, live: isLive(item), ...onChannel(item) };
      }
      // Types that neither check accepts come back as the same object, not a copy.
      if (!isContentTypeVod(item.type)) return item;
      // History and favourites are keyed by number, while an item's id may be a string.
      const watched = memory.history.get(Number(item.id));
      return {
        ...seen,
        favourite: memory.favourites.includes(Number(item.id)),
        ...(watched && { watchProgress: watched.seconds }),
      };
    }

    const events = [...catalogue.events.values()];
    // The channels are always there, so they come last.
    const isChannel = ({ programmingInfo }: ContentItem) => programmingInfo !== undefined;
    const onNow = events.filter(isLive);
    const live = [...onNow.filter(it => !isChannel(it)), ...onNow.filter(isChannel)];
    // An event started by hand ahead of time counts as live and so leaves this list.
    const upcoming = events
      .filter(event => !isLive(event) && (event.startDate ?? 0) > now)
      .sort((one, other) => (one.startDate ?? 0) - (other.startDate ?? 0));

    let days: ContentItem[][] | undefined;

    return {
      catalogue,
      memory,
      see,
      live,
      upcoming,

      /** All channels with their programmes. */
      channels: (from = now - 2 * HOUR, to = now + 24 * HOUR): RawChannel[] =>
        catalogue.channels.map(channel => ({
          ...channel.card,
          accessLevel: accessTo(channel.card),
          favourite: memory.favouriteChannels.includes(channel.card.channelId),
          programmes: programmesOf(channel, from, to),
        })),

      /** The coming events of each of the reader's days that has some. */
      days: () => {
        // Grouped on first use and then kept, since a schedule asks for the days once per row.
        days ??= byDay(upcoming, zone);
        return days;
      },

      favourites: memory.favourites.flatMap(id => catalogue.vods.get(id) ?? []),
      history: [...memory.history].flatMap(([id, { at }]) => {
        // A video that has left the catalogue is dropped, as flatMap removes the empty array.
        const vod = catalogue.vods.get(id);
        return vod ? { ...vod, watchedAt: new Date(at).toISOString() } : [];
      }),
    };
  }

  return {
    viewerOf,
    // The key must be built exactly as in isLive, or the switch would have no effect.
    switchEvent: (request: FastifyRequest, id: number, live: boolean) =>
      switched.set(`${request.headers.realm} ${id}`, live),
  };
}

export type Audience = ReturnType<typeof createAudience>;
export type Viewer = ReturnType<Audience['viewerOf']>;

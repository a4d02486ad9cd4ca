/*
 * Combines the shared catalogue with one user's data and the current time. For a request,
 * getViewer finds the user, catalogue and stored user data, then works out which events are live
 * or upcoming at that moment. The lists hold catalogue items without the user's fields, which
 * personalise adds to one item at a time. The start times of the starting-soon event and the live
 * overrides belong to createViewers, so they are shared by the viewers it creates.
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
import type { BackendContext } from '../domain';
import { HOUR } from '../durations';
import { getRequestCatalogue } from './catalogueCache';
import { PlaybackCases } from './playbackCases';
import { getProgrammes } from './schedule';
import { createStartingSoon } from './startingSoon';
import { createUserDataStore } from './userData';

/** The other channels are only in the guide. */
const MAX_LIVE_CHANNELS = 14;

/** An unknown time zone falls back to UTC. */
function createDateFormat(timeZone = 'UTC') {
  // Intl throws a RangeError for an unknown zone. The retry passes no argument, so the default
  // applies and the recursion ends there.
  try {
    return new Intl.DateTimeFormat('en-CA', { timeZone });
  } catch {
    return createDateFormat();
  }
}

function groupByDay(events: ContentItem[], timeZone?: string) {
  const dates = createDateFormat(timeZone);
  const days = new Map<string, ContentItem[]>();
  for (const event of events) {
    // The formatted date serves only as a grouping key. A Map keeps insertion order, so the days
    // come out in order only if the events are already sorted by start.
    const day = dates.format(event.startDate);
    days.set(day, [...(days.get(day) ?? []), event]);
  }
  return [...days.values()];
}

/** Resolves a request to its viewer: the catalogue as that user sees it right now. */
export function createViewers({ sessions, realtime }: BackendContext) {
  const startingSoon = createStartingSoon(realtime);
  const getUserData = createUserDataStore();
  /** Events started or ended through `/__dev/event`, keyed by realm and event id. */
  const liveOverrides = new Map<string, boolean>();

  function getViewer(request: FastifyRequest) {
    const user = sessions.getUser(request);
    const { realm } = request.headers;
    const catalogue = getRequestCatalogue(request);
    const userData = getUserData(user, String(realm), catalogue);
    const now = Date.now();
    // Object() turns a missing query into an empty object, so the destructuring can't throw.
    const { zo: zone }: { zo?: string } = Object(request.query);

    const getAccessLevel = ({ accessLevel }: RawItem) =>
      accessLevel === 'GRANTED_ON_SIGN_IN' && !user.isGuest ? 'GRANTED' : accessLevel;

    // An override wins over the dates, even when it is false. Otherwise the start is inclusive and
    // the end exclusive, and an event without dates isn't live. The starting-soon event takes its
    // times from getTimes, so checking it here doesn't schedule it.
    function isLive(event: ContentItem) {
      const isStartingSoon = event.id === PlaybackCases.STARTING_SOON;
      const { startDate = 0, endDate = 0 } = isStartingSoon ? startingSoon.getTimes() : event;
      return liveOverrides.get(`${realm} ${event.id}`) ?? (startDate <= now && now < endDate);
    }

    /** The current and next programme of a channel's event. */
    function getChannelInfo({ programmingInfo }: ContentItem) {
      const channel = catalogue.channels.find(
        ({ card }) => card.channelId === programmingInfo?.channelId,
      );
      if (!channel) return {};
      const coming = getProgrammes(channel, now, now + 6 * HOUR);
      const current = coming.find(({ startDate }) => Date.parse(startDate) <= now);
      // If nothing is on right now, current is undefined and the first coming programme becomes
      // the next one.
      const next = coming.find(programme => programme !== current);
      const { channelId } = channel.card;
      return {
        ...(current && { thumbnailUrl: current.thumbnailUrl, description: current.episode }),
        favouriteChannel: userData.favouriteChannels.includes(channelId),
        programmingInfo: { channelId, currentProgramme: current, nextProgramme: next },
      };
    }

    /** Adds the user's access level, favourite flag and watch progress. */
    function personalise<Item extends RawItem>(item: Item): Item {
      const personalised = { ...item, accessLevel: getAccessLevel(item) };
      if (isRawChannel(item)) return personalised;
      if (isContentTypeLive(item.type)) {
        // Personalising this event is what schedules it. That must happen before isLive, which
        // reads the stored times.
        const times = item.id === PlaybackCases.STARTING_SOON && startingSoon.schedule(item);
        return {
          ...personalised,
          ...times,
          live: isLive({ ...item, ...times }),
          ...getChannelInfo(item),
        };
      }
      // Items of other types are returned as they came, without the adjusted access level.
      if (!isContentTypeVod(item.type)) return item;
      const watched = userData.history.get(Number(item.id));
      return {
        ...personalised,
        favourite: userData.favourites.includes(Number(item.id)),
        ...(watched && { watchProgress: watched.seconds }),
      };
    }

    const events = [...catalogue.events.values()];
    // Channels are always live, so they come last.
    const isChannel = ({ programmingInfo }: ContentItem) => programmingInfo !== undefined;
    // The cap applies to channel events only; other live events are all kept.
    const onNow = events.filter(isLive);
    const live = [
      ...onNow.filter(it => !isChannel(it)),
      ...onNow.filter(isChannel).slice(0, MAX_LIVE_CHANNELS),
    ];
    // An event that was started early by an override is left out here, while a future event
    // overridden to false stays in.
    const upcoming = events
      .filter(event => !isLive(event) && (event.startDate ?? 0) > now)
      .sort((one, other) => (one.startDate ?? 0) - (other.startDate ?? 0));

    let days: ContentItem[][] | undefined;

    return {
      catalogue,
      userData,
      personalise,
      live,
      upcoming,

      /** All channels with their programmes. */
      channels: (from = now - 2 * HOUR, to = now + 24 * HOUR): RawChannel[] =>
        catalogue.channels.map(channel => ({
          ...channel.card,
          accessLevel: getAccessLevel(channel.card),
          favourite: userData.favouriteChannels.includes(channel.card.channelId),
          programmes: getProgrammes(channel, from, to),
        })),

      /** Upcoming events, grouped by day in the user's time zone. */
      days: () => {
        // Grouped at the first call, then reused for the rest of this viewer's life.
        days ??= groupByDay(upcoming, zone);
        return days;
      },

      favourites: userData.favourites.flatMap(id => catalogue.vods.get(id) ?? []),
      history: [...userData.history].flatMap(([id, { at }]) => {
        // A video that is no longer in the catalogue is dropped from the list but stays in the
        // stored history.
        const vod = catalogue.vods.get(id);
        return vod ? { ...vod, watchedAt: new Date(at).toISOString() } : [];
      }),
    };
  }

  return {
    getViewer,
    // The key must have the same form as in isLive. The override affects the whole realm, not just
    // the user who made the request.
    setEventLive: (request: FastifyRequest, id: number, live: boolean) =>
      liveOverrides.set(`${request.headers.realm} ${id}`, live),
  };
}

export type Viewers = ReturnType<typeof createViewers>;
export type Viewer = ReturnType<Viewers['getViewer']>;

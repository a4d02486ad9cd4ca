/*
 * Serves the programme guide and the user's favourite channels. Favourites changed through v2 are
 * stored in the user data, where the category route of v4 reads them again. Two of the v4 routes
 * share programmesById, which returns programmes by channel id, while the full guide and the
 * external one return pages with a cursor. Times are in milliseconds internally, and those two
 * paged answers turn durations into seconds.
 */
import type { RawChannel } from '@/api/contentModel';
import { HOUR } from '../../durations';
import { FAVOURITE_CHANNELS } from '../model';
import { itemsAfter, type Page } from '../paging';
import { getProgrammes } from '../schedule';
import type { Viewer } from '../viewers';
import type { CatalogueRoutes } from './types';

interface Window extends Page {
  from?: string;
  to?: string;
  channel?: string | string[];
  channelId?: string | string[];
}
interface Channels {
  Body: { channels: number[] };
}

/**
 * A parameter that is given once is a string and a repeated one is an array, so both are
 * flattened: "102" gives [102], and no parameter gives an empty list.
 */
const toNumbers = (requested: string | string[] = []) => [requested].flat().map(Number);

/**
 * Each end has its own default, counted from now. A request with only a start therefore still ends
 * twelve hours from now, not twelve hours after that start.
 */
const getTimeWindow = ({ from, to }: Window) => ({
  from: from ? Date.parse(from) : Date.now() - HOUR,
  to: to ? Date.parse(to) : Date.now() + 12 * HOUR,
});

/** Programme guide endpoints. */
export const guide: CatalogueRoutes = ({ getViewer }) => {
  // Keyed by channel id. An id that matches no channel has no key in the result, rather than
  // causing an error.
  const programmesById = (
    viewer: Viewer,
    requested: Window,
    isRequested: (card: RawChannel) => boolean,
  ) => {
    const { from, to } = getTimeWindow(requested);
    const channels = viewer.catalogue.channels.filter(({ card }) => isRequested(card));
    return Object.fromEntries(
      channels.map(channel => [channel.card.channelId, getProgrammes(channel, from, to)]),
    );
  };

  return {
    v2(api) {
      api.post<Channels>('/epg/favourite/channel/add', async request => {
        const { userData } = getViewer(request);
        const added = request.body.channels.map(Number);
        // The set drops duplicates and keeps the first place of each id: adding 105 and 102 to
        // [102] gives [102, 105].
        userData.favouriteChannels = [...new Set([...userData.favouriteChannels, ...added])];
        return {};
      });
      api.post<Channels>('/epg/favourite/channel/remove', async request => {
        const { userData } = getViewer(request);
        const removed = request.body.channels.map(Number);
        // Ids that are not among the favourites are ignored, so removing one twice does no harm.
        userData.favouriteChannels = userData.favouriteChannels.filter(id => !removed.includes(id));
        return {};
      });
    },

    v3(api) {
      /** The external programme guide, which is independent of the channels. */
      api.get<{ Querystring: Page & { epgId?: string; fromTs?: string; toTs?: string } }>(
        '/external-table/epg',
        async request => {
          const viewer = getViewer(request);
          const [channel] = viewer.catalogue.channels;
          const from = Number(request.query.fromTs) || Date.now();
          // The end is at most 72 hours after the start, however late the requested one is.
          // Without an end it equals the start.
          const to = Math.min(Number(request.query.toTs) || from, from + 72 * HOUR);
          // The first channel of the catalogue supplies the programmes, and a catalogue without
          // channels gives an empty guide.
          const programmes = channel ? getProgrammes(channel, from, to) : [];
          const { entries, paging } = itemsAfter(programmes, request.query);
          return {
            epg: entries.map(({ id, startDate, duration = 0, episode, ...programme }) => ({
              videoID: id,
              startTime: Date.parse(startDate),
              duration: duration / 1000,
              title: episode,
              description: programme.description,
              location: programme.programme,
              thumbnailImage: programme.thumbnailUrl,
            })),
            pagingResponse: paging,
          };
        },
      );
    },

    v4(api) {
      api.get<{ Params: { id: string } }>('/epg/content/category/:id/channels', async request => {
        const viewer = getViewer(request);
        const category = Number(request.params.id);
        // The empty window stands for the defaults, from an hour ago to twelve hours ahead.
        // Category 0 is not compared with the channels' own categories but selects the user's
        // favourites.
        const channels = programmesById(viewer, {}, ({ categoryId, channelId }) =>
          category === FAVOURITE_CHANNELS
            ? viewer.userData.favouriteChannels.includes(channelId)
            : categoryId === category,
        );
        return { channels, maxProgrammeWindowSecs: 86_400 };
      });
      api.get<{ Querystring: Window }>('/epg/content/programmes', async request => {
        // Without any channelId this list is empty and so is the answer, unlike in the full guide
        // below, where no ids means all channels.
        const requested = toNumbers(request.query.channelId);
        const channels = programmesById(getViewer(request), request.query, ({ channelId }) =>
          requested.includes(channelId),
        );
        return { channels, maxProgrammeWindowSecs: 86_400 };
      });

      api.get<{ Querystring: Window }>('/epg', async request => {
        const viewer = getViewer(request);
        const { from, to } = getTimeWindow(request.query);
        const requested = toNumbers(request.query.channel);
        const channels = viewer
          .channels(from, to)
          .filter(({ channelId }) => requested.length === 0 || requested.includes(channelId));
        // Channels requested by id come in one page, whatever the cursor.
        const page = requested.length > 0 ? { rpp: String(requested.length) } : request.query;
        // For three requested ids the page size is "3" and there is no cursor, so the page starts
        // at the first match and holds them all. Otherwise the query decides, with 20 channels by
        // default.
        const { entries, paging } = itemsAfter(channels, page, 20);
        // The type and category are left out, and liveEventId is sent as eventId. A programme of
        // 1,800,000 milliseconds is sent with a duration of 1800.
        return {
          channels: entries.map(({ type, categoryId, liveEventId, ...channel }) => ({
            ...channel,
            eventId: liveEventId,
            programmes: channel.programmes?.map(({ duration = 0, ...programme }) => ({
              ...programme,
              duration: duration / 1000,
            })),
          })),
          pagingResponse: paging,
          programmePagingResponse: {
            from: new Date(from).toISOString(),
            to: new Date(to).toISOString(),
          },
        };
      });
    },
  };
};

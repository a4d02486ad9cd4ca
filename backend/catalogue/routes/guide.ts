import type { RawChannel } from '@/api/contentModel';
import type { Viewer } from '../audience';
import { FAVOURITE_CHANNELS } from '../model';
import { itemsAfter, type Page } from '../paging';
import { programmesOf } from '../schedule';
import type { Part } from './part';

const HOUR = 3_600_000;

interface Window extends Page {
  from?: string;
  to?: string;
  channel?: string | string[];
  channelId?: string | string[];
}
interface Channels {
  Body: { channels: number[] };
}

const listOf = (asked: string | string[] = []) => [asked].flat().map(Number);

const windowOf = ({ from, to }: Window) => ({
  from: from ? Date.parse(from) : Date.now() - HOUR,
  to: to ? Date.parse(to) : Date.now() + 12 * HOUR,
});

/** Channels and what they show. */
export const guide: Part = ({ viewerOf }) => {
  const programmesById = (
    viewer: Viewer,
    asked: Window,
    isAsked: (card: RawChannel) => boolean,
  ) => {
    const { from, to } = windowOf(asked);
    const channels = viewer.catalogue.channels.filter(({ card }) => isAsked(card));
    return Object.fromEntries(
      channels.map(channel => [channel.card.channelId, programmesOf(channel, from, to)]),
    );
  };

  return {
    v2(api) {
      api.post<Channels>('/epg/favourite/channel/add', async request => {
        const { memory } = viewerOf(request);
        const added = request.body.channels.map(Number);
        memory.favouriteChannels = [...new Set([...memory.favouriteChannels, ...added])];
        return {};
      });
      api.post<Channels>('/epg/favourite/channel/remove', async request => {
        const { memory } = viewerOf(request);
        const removed = request.body.channels.map(Number);
        memory.favouriteChannels = memory.favouriteChannels.filter(id => !removed.includes(id));
        return {};
      });
    },

    v3(api) {
      /** A plan of videos that is kept apart from the channels. */
      api.get<{ Querystring: Page & { epgId?: string; fromTs?: string; toTs?: string } }>(
        '/external-table/epg',
        async request => {
          const viewer = viewerOf(request);
          const [channel] = viewer.catalogue.channels;
          const from = Number(request.query.fromTs) || Date.now();
          const to = Math.min(Number(request.query.toTs) || from, from + 72 * HOUR);
          const programmes = channel ? programmesOf(channel, from, to) : [];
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
        const viewer = viewerOf(request);
        const category = Number(request.params.id);
        const channels = programmesById(viewer, {}, ({ categoryId, channelId }) =>
          category === FAVOURITE_CHANNELS
            ? viewer.memory.favouriteChannels.includes(channelId)
            : categoryId === category,
        );
        return { channels, maxProgrammeWindowSecs: 86_400 };
      });
      api.get<{ Querystring: Window }>('/epg/content/programmes', async request => {
        const asked = listOf(request.query.channelId);
        const channels = programmesById(viewerOf(request), request.query, ({ channelId }) =>
          asked.includes(channelId),
        );
        return { channels, maxProgrammeWindowSecs: 86_400 };
      });

      api.get<{ Querystring: Window }>('/epg', async request => {
        const viewer = viewerOf(request);
        const { from, to } = windowOf(request.query);
        const asked = listOf(request.query.channel);
        const channels = viewer
          .channels(from, to)
          .filter(({ channelId }) => asked.length === 0 || asked.includes(channelId));
        // Channels that are asked for by name are one page, whatever page the app was at.
        const page = asked.length > 0 ? { rpp: String(asked.length) } : request.query;
        const { entries, paging } = itemsAfter(channels, page, 20);
        return {
          channels: entries.map(({ type, categoryId, liveEventId, ...channel }) => ({
            ...channel,
            eventId: liveEventId,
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

import type { FastifyRequest } from 'fastify';
import { type ContentItem, isContentVod } from '@/api/contentModel';
import { ApiError } from '../../apiError';
import { getOrigin } from '../../getOrigin';
import { itemsAfter, type Page } from '../paging';
import type { Part } from './part';

interface ById {
  Params: { id: string };
  Querystring: Page & { includePlaybackDetails?: string };
}

const found = <Thing>(thing: Thing | undefined, name: string): Thing => {
  if (!thing) throw new ApiError(404, 'NOT_FOUND', `There is no such ${name}`);
  return thing;
};

/** Single videos, events, playlists, seasons and series, with what belongs to them. */
export const items: Part = ({ viewerOf }) => {
  /** The address holds a "?", since the app appends further parameters to that of an event. */
  const withPlayback = (request: FastifyRequest<ById>, item: ContentItem, kind: string) => {
    const { includePlaybackDetails = 'NONE' } = request.query;
    if (includePlaybackDetails === 'NONE' || item.accessLevel !== 'GRANTED') return item;
    const playerUrlCallback = `${getOrigin(request)}/playback/${kind}/${item.id}?for=player`;
    return { ...item, playerUrlCallback };
  };

  return {
    v2(api) {
      api.get<ById>('/vod/:id', async request => {
        const { catalogue, see } = viewerOf(request);
        const vod = found(catalogue.vods.get(Number(request.params.id)), 'video');
        return withPlayback(request, see(vod), 'vod');
      });
      api.get<ById>('/event/:id', async request => {
        const { catalogue, see } = viewerOf(request);
        const event = found(catalogue.events.get(Number(request.params.id)), 'event');
        return withPlayback(request, see(event), 'event');
      });
    },

    v3(api) {
      api.get<{ Querystring: Page & { tag?: string } }>('/tagged/vod', async request => {
        const { catalogue, see } = viewerOf(request);
        const tagged = (catalogue.tagged.get(request.query.tag ?? '') ?? []).filter(isContentVod);
        const { entries, paging } = itemsAfter(tagged, request.query, 5);
        return { contentItems: entries.map(see), paging };
      });
    },

    v4(api) {
      // The answer has no type, as those of favourites and history.
      api.get<ById>('/playlist/:id', async request => {
        const { catalogue, see } = viewerOf(request);
        const playlist = found(catalogue.playlists.get(Number(request.params.id)), 'playlist');
        const { id, title, description, coverUrl, smallCoverUrl } = playlist.item;
        const { entries, paging } = itemsAfter(playlist.vods, request.query);
        return {
          id,
          title,
          description,
          coverUrl,
          smallCoverUrl,
          tags: playlist.tags,
          metaFields: {},
          vods: entries.map(see),
          paging,
        };
      });

      api.get<ById>('/season/:id', async request => {
        const { catalogue, see } = viewerOf(request);
        const season = found(catalogue.seasons.get(Number(request.params.id)), 'season');
        const { entries, paging } = itemsAfter(season.episodes, request.query, 12);
        return { ...season, episodes: entries.map(see), paging };
      });
      api.get<ById>('/series/:id', async request => {
        const { card, ...series } = found(
          viewerOf(request).catalogue.series.get(Number(request.params.id)),
          'series',
        );
        const { entries, paging } = itemsAfter(series.seasons, request.query);
        return { ...series, seasons: entries, paging };
      });

      /** What else there is of an event: the videos that share a tag with it. */
      api.get<ById>('/vods/live/:id', async request => {
        const { catalogue, see } = viewerOf(request);
        const event = found(catalogue.events.get(Number(request.params.id)), 'event');
        const related = [...catalogue.tagged.values()].filter(list => list.includes(event)).flat();
        const vods = [...new Set(related)].filter(isContentVod);
        const { entries, paging } = itemsAfter(vods, request.query, 5);
        return { contentItems: entries.map(see), paging };
      });
    },
  };
};

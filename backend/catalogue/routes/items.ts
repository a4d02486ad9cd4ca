/*
 * Serves single catalogue entries by id and the videos tied to them. A handler asks getViewer for
 * the catalogue and the personalise function that fit the request, then looks up the entry and
 * pages any list inside it. Ids arrive as path strings while the maps are keyed by number, so id
 * lookups convert first. Paging comes before personalise, so only entries of the returned page are
 * personalised. An id that isn't found ends in a 404 through orNotFound, while an unknown tag
 * gives an empty page.
 */
import type { FastifyRequest } from 'fastify';
import { type ContentItem, isContentVod } from '@/api/contentModel';
import { ApiError } from '../../apiError';
import { getOrigin } from '../../getOrigin';
import type { Catalogue } from '../model';
import { itemsAfter, type Page } from '../paging';
import { getPlayerUrl } from '../streams';
import type { CatalogueRoutes } from './types';

interface ById {
  Params: { id: string };
  Querystring: Page & { includePlaybackDetails?: string };
}

const orNotFound = <T>(value: T | undefined, name: string): T => {
  // Any falsy value counts as missing, which suits the objects looked up here but would turn a
  // stored 0 into a 404.
  if (!value) throw new ApiError(404, 'NOT_FOUND', `There is no such ${name}`);
  return value;
};

/** The videos that share a tag with an event. */
function getRelatedVideos({ events, tagged }: Catalogue, eventId: number) {
  const event = orNotFound(events.get(eventId), 'event');
  // The event is matched by identity, so it has to be the object held in the tag lists, not a
  // copy.
  const related = [...tagged.values()].filter(list => list.includes(event)).flat();
  // A video that shares two tags with the event comes up twice; the Set keeps its first place. The
  // filter then drops whatever isn't a video, such as the event itself.
  return [...new Set(related)].filter(isContentVod);
}

/** Videos, events, playlists, seasons and series by id. */
export const items: CatalogueRoutes = ({ getViewer }) => {
  const withPlayback = (
    request: FastifyRequest<ById>,
    item: ContentItem,
    kind: 'vod' | 'event',
  ) => {
    const { includePlaybackDetails = 'NONE' } = request.query;
    // The item has to be personalised already, because the player URL is added only when this
    // viewer's access level is GRANTED.
    if (includePlaybackDetails === 'NONE' || item.accessLevel !== 'GRANTED') return item;
    return { ...item, playerUrlCallback: getPlayerUrl(getOrigin(request), kind, item) };
  };

  return {
    v2(api) {
      api.get<ById>('/vod/:id', async request => {
        const { catalogue, personalise } = getViewer(request);
        const vod = orNotFound(catalogue.vods.get(Number(request.params.id)), 'video');
        return withPlayback(request, personalise(vod), 'vod');
      });
      api.get<ById>('/event/:id', async request => {
        const { catalogue, personalise } = getViewer(request);
        const id = Number(request.params.id);
        // An event with linked videos still passes the access check, but can no longer be played.
        if (catalogue.linkedVideos.has(id) && !request.query.includePlaybackDetails) {
          // A bare stub instead of the full event. Asking for playback details, even with NONE,
          // skips it and takes the lookup below.
          return { id, type: 'LIVE', accessLevel: 'GRANTED' };
        }
        const event = orNotFound(catalogue.events.get(id), 'event');
        return withPlayback(request, personalise(event), 'event');
      });
    },

    v3(api) {
      api.get<{ Querystring: Page & { tag?: string } }>('/tagged/vod', async request => {
        const { catalogue, personalise } = getViewer(request);
        const tagged = (catalogue.tagged.get(request.query.tag ?? '') ?? []).filter(isContentVod);
        const { entries, paging } = itemsAfter(tagged, request.query, 5);
        return { contentItems: entries.map(personalise), paging };
      });
    },

    v4(api) {
      // Like favourites and history, this response has no type.
      api.get<ById>('/playlist/:id', async request => {
        const { catalogue, personalise } = getViewer(request);
        const playlist = orNotFound(catalogue.playlists.get(Number(request.params.id)), 'playlist');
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
          vods: entries.map(personalise),
          paging,
        };
      });

      api.get<ById>('/season/:id', async request => {
        const { catalogue, personalise } = getViewer(request);
        const season = orNotFound(catalogue.seasons.get(Number(request.params.id)), 'season');
        const { entries, paging } = itemsAfter(season.episodes, request.query, 12);
        return { ...season, episodes: entries.map(personalise), paging };
      });
      api.get<ById>('/series/:id', async request => {
        // The card is taken out so that it isn't sent. Seasons are paged but not personalised.
        const { card, ...series } = orNotFound(
          getViewer(request).catalogue.series.get(Number(request.params.id)),
          'series',
        );
        const { entries, paging } = itemsAfter(series.seasons, request.query);
        return { ...series, seasons: entries, paging };
      });

      api.get<ById>('/vods/live/:id', async request => {
        const { catalogue, personalise } = getViewer(request);
        const id = Number(request.params.id);
        // Explicitly linked videos win, even as an empty list; shared tags count only when the
        // event has no entry.
        const vods = catalogue.linkedVideos.get(id) ?? getRelatedVideos(catalogue, id);
        const { entries, paging } = itemsAfter(vods, request.query, 5);
        return { contentItems: entries.map(personalise), paging };
      });
    },
  };
};

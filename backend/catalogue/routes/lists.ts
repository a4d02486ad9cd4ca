/*
 * Serves the lists around a viewer: favourites, watch history, popular items and the videos next
 * to a given one. Writes go to the viewer's userData as plain ids, while reads take the favourites
 * and history that getViewer supplies and personalise one page of them. Two paging styles meet
 * here: the popular routes go by page number, the v4 lists by the last seen entry. The adjacent
 * routes only choose which list to look in and leave the rest to getAdjacentVods.
 */
import { itemsAfter, type Page, pageNumber } from '../paging';
import type { Viewer } from '../viewers';
import { getAdjacentVods } from './adjacent';
import type { CatalogueRoutes } from './types';

interface Paged {
  Querystring: Page;
}
interface Numbered {
  Querystring: { p?: string; rpp?: string; resultsPerPage?: string };
}
interface AdjacentRoute {
  Params: { list: string; id: string };
  Querystring: { size?: string };
}

/** A stable sample that differs from the newest videos. */
const getPopularVods = ({ catalogue }: Viewer) =>
  [...catalogue.vods.values()].filter((_, index) => index % 7 === 2).slice(0, 40);

/** Favourites, history, popular lists and up next. */
export const lists: CatalogueRoutes = ({ getViewer }) => ({
  v2(api) {
    api.put<{ Params: { id: string } }>('/favourite/vods/:id', async request => {
      const { userData } = getViewer(request);
      const id = Number(request.params.id);
      // The id goes to the front and its old entry is dropped, so a repeated request moves the
      // video up instead of listing it twice: adding 5 to [3, 5, 8] gives [5, 3, 8].
      userData.favourites = [id, ...userData.favourites.filter(it => it !== id)];
      return {};
    });
    api.delete<{ Params: { id: string } }>('/favourite/vods/:id', async request => {
      const { userData } = getViewer(request);
      // Removing an id that isn't a favourite changes nothing and still succeeds.
      userData.favourites = userData.favourites.filter(it => it !== Number(request.params.id));
      return {};
    });

    // Both halves are fixed to page 1, whatever the query asks; later pages come from the two
    // routes below.
    api.get<Numbered>('/popular', async request => {
      const viewer = getViewer(request);
      // The app requests further pages with a size of five.
      const events = pageNumber(viewer.live, '1', '5');
      const vods = pageNumber(getPopularVods(viewer), '1', '5');
      return {
        popularEvents: { events: events.entries.map(viewer.personalise), ...events.paging },
        popularVods: { vods: vods.entries.map(viewer.personalise), ...vods.paging },
      };
    });
    api.get<Numbered>('/popular/events', async request => {
      const { live, personalise } = getViewer(request);
      const { p, resultsPerPage } = request.query;
      const { entries, paging } = pageNumber(live, p, resultsPerPage);
      return { events: entries.map(personalise), ...paging };
    });
    api.get<Numbered>('/popular/vods', async request => {
      const viewer = getViewer(request);
      const { p, resultsPerPage } = request.query;
      const { entries, paging } = pageNumber(getPopularVods(viewer), p, resultsPerPage);
      return { vods: entries.map(viewer.personalise), ...paging };
    });
  },

  v4(api) {
    api.get<Paged>('/favourite/vods', async request => {
      const { favourites, personalise } = getViewer(request);
      const { entries, paging } = itemsAfter(favourites, request.query, 12);
      return { content: entries.map(personalise), paging };
    });
    api.get<Paged>('/customer/history/vod', async request => {
      const { history, personalise } = getViewer(request);
      const { entries, paging } = itemsAfter(history, request.query, 12);
      return { vods: entries.map(personalise), paging };
    });

    api.get<AdjacentRoute>('/playlist/:list/adjacentTo/:id', async request => {
      const viewer = getViewer(request);
      const { list, id } = request.params;
      // An unknown playlist becomes an empty list rather than a 404.
      const vods = viewer.catalogue.playlists.get(Number(list))?.vods ?? [];
      return getAdjacentVods(vods, id, viewer, request.query.size);
    });
    api.get<AdjacentRoute>('/vod/:id/adjacent', async request => {
      const viewer = getViewer(request);
      const { vods, seasons, playlists } = viewer.catalogue;
      const { id } = request.params;
      // Compared as strings, since the path parameter isn't converted here.
      const holds = (list: { id: unknown }[]) => list.some(vod => String(vod.id) === id);
      // The first season with the video wins, then the first playlist; a video in neither gets its
      // neighbours from the whole catalogue.
      const list =
        [...seasons.values()].map(({ episodes }) => episodes).find(holds) ??
        [...playlists.values()].map(playlist => playlist.vods).find(holds);
      return getAdjacentVods(list ?? [...vods.values()], id, viewer, request.query.size);
    });
  },
});

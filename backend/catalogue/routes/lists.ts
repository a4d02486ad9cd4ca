import type { Viewer } from '../audience';
import { itemsAfter, type Page, pageNumber } from '../paging';
import { neighboursOf } from './neighbours';
import type { Part } from './part';

interface Paged {
  Querystring: Page;
}
interface Numbered {
  Querystring: { p?: string; rpp?: string; resultsPerPage?: string };
}
interface Beside {
  Params: { list: string; id: string };
  Querystring: { size?: string };
}

/** What most watch, which is not what came last. */
const popularOf = ({ catalogue }: Viewer) =>
  [...catalogue.vods.values()].filter((_, index) => index % 7 === 2).slice(0, 40);

/** What the user has kept and watched, what others watch, and what comes next. */
export const lists: Part = ({ viewerOf }) => ({
  v2(api) {
    api.put<{ Params: { id: string } }>('/favourite/vods/:id', async request => {
      const { memory } = viewerOf(request);
      const id = Number(request.params.id);
      memory.favourites = [id, ...memory.favourites.filter(it => it !== id)];
      return {};
    });
    api.delete<{ Params: { id: string } }>('/favourite/vods/:id', async request => {
      const { memory } = viewerOf(request);
      memory.favourites = memory.favourites.filter(it => it !== Number(request.params.id));
      return {};
    });

    api.get<Numbered>('/popular', async request => {
      const viewer = viewerOf(request);
      // The app asks for what follows in pages of five.
      const events = pageNumber(viewer.live, '1', '5');
      const vods = pageNumber(popularOf(viewer), '1', '5');
      return {
        popularEvents: { events: events.entries.map(viewer.see), ...events.paging },
        popularVods: { vods: vods.entries.map(viewer.see), ...vods.paging },
      };
    });
    api.get<Numbered>('/popular/events', async request => {
      const { live, see } = viewerOf(request);
      const { p, resultsPerPage } = request.query;
      const { entries, paging } = pageNumber(live, p, resultsPerPage);
      return { events: entries.map(see), ...paging };
    });
    api.get<Numbered>('/popular/vods', async request => {
      const viewer = viewerOf(request);
      const { p, resultsPerPage } = request.query;
      const { entries, paging } = pageNumber(popularOf(viewer), p, resultsPerPage);
      return { vods: entries.map(viewer.see), ...paging };
    });
  },

  v4(api) {
    api.get<Paged>('/favourite/vods', async request => {
      const { favourites, see } = viewerOf(request);
      const { entries, paging } = itemsAfter(favourites, request.query, 12);
      return { content: entries.map(see), paging };
    });
    api.get<Paged>('/customer/history/vod', async request => {
      const { history, see } = viewerOf(request);
      const { entries, paging } = itemsAfter(history, request.query, 12);
      return { vods: entries.map(see), paging };
    });

    api.get<Beside>('/playlist/:list/adjacentTo/:id', async request => {
      const viewer = viewerOf(request);
      const { list, id } = request.params;
      const vods = viewer.catalogue.playlists.get(Number(list))?.vods ?? [];
      return neighboursOf(vods, id, viewer, request.query.size);
    });
    api.get<Beside>('/vod/:id/adjacent', async request => {
      const viewer = viewerOf(request);
      const { vods, seasons, playlists } = viewer.catalogue;
      const { id } = request.params;
      const holds = (list: { id: unknown }[]) => list.some(vod => String(vod.id) === id);
      const list =
        [...seasons.values()].map(({ episodes }) => episodes).find(holds) ??
        [...playlists.values()].map(playlist => playlist.vods).find(holds);
      return neighboursOf(list ?? [...vods.values()], id, viewer, request.query.size);
    });
  },
});

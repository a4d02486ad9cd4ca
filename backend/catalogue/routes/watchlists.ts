import type { FastifyRequest } from 'fastify';
import type { ContentItem } from '@/api/contentModel';
import type { WatchlistData } from '@/api/watchlist';
import { ApiError, errorBody } from '../../apiError';
import { itemsAfter, type Page } from '../paging';
import { neighboursOf } from './neighbours';
import type { Part } from './part';

interface Watchlist {
  id: number;
  owner: string;
  name: string;
  vods: number[];
  /** Who else has it among their own. */
  savedBy: Set<string>;
}

type Ask<Params, Body = unknown> = {
  Params: Params;
  Body: Body;
  Querystring: Page & { size?: string };
};
type Named = Ask<{ id: string }, { name: string }>;
type Filled = Ask<{ id: string }, { content: number[] }>;
type Owned = Ask<{ owner: string; id: string; vod: string }>;

/** Lists that users make of videos. A list of somebody else can be saved. */
export const watchlists: Part = ({ viewerOf }, { sessions }) => {
  const lists = new Map<number, Watchlist>();
  const known = new Set<string>();
  let lastId = 30;

  function add(owner: string, name: string, vods: number[] = []) {
    lastId += 1;
    const list = { id: lastId, owner, name, vods, savedBy: new Set<string>() };
    lists.set(list.id, list);
    return list;
  }

  function readerOf(request: FastifyRequest) {
    const viewer = viewerOf(request);
    const me = `${request.headers.realm}:${sessions.requireMember(request).id}`;
    if (!known.has(me)) {
      known.add(me);
      const ids = [...viewer.catalogue.vods.keys()];
      const every = (step: number, first: number) =>
        ids.filter((_, index) => index % step === first).slice(0, 30);
      add(me, 'Rainy evenings', every(3, 0));
      add(me, 'With Ada', every(9, 4));
      add(me, 'One day');
      add(`${request.headers.realm}:noor`, 'Noor’s finds', every(7, 2)).savedBy.add(me);
    }
    const mine = [...lists.values()].filter(
      ({ owner, savedBy }) => owner === me || savedBy.has(me),
    );
    return { ...viewer, me, mine };
  }
  type Reader = ReturnType<typeof readerOf>;

  const vodsOf = ({ vods }: Watchlist, { catalogue }: Reader): ContentItem[] =>
    vods.flatMap(id => catalogue.vods.get(id) ?? []);

  const summaryOf = (list: Watchlist, reader: Reader): WatchlistData => ({
    watchlistExternalId: list.id,
    name: list.name,
    ownership: list.owner === reader.me ? 'OWNED' : 'SHARED',
    ownerExternalId: list.owner,
    thumbnails: vodsOf(list, reader)
      .flatMap(({ thumbnailUrl }) => thumbnailUrl ?? [])
      .slice(0, 4),
  });

  function find(id: string) {
    const list = lists.get(Number(id));
    if (!list) throw new MissingWatchlist(Number(id));
    return list;
  }

  function own(request: FastifyRequest<{ Params: { id: string } }>) {
    const reader = readerOf(request);
    const list = find(request.params.id);
    if (list.owner !== reader.me) {
      throw new ApiError(403, 'NOT_YOURS', 'sorrySomethingWentWrong');
    }
    return { list, reader };
  }

  /** The app shows the message of these errors as the key of a text. */
  function checkName(name: string, { mine }: Reader) {
    if (!name?.trim()) throw new ApiError(400, 'NO_NAME', 'sorrySomethingWentWrong');
    if (mine.some(list => list.name === name)) {
      throw new ApiError(409, 'NAME_TAKEN', 'duplicatedItemMessage');
    }
  }

  return {
    v3(api) {
      api.setErrorHandler((error, _request, reply) => {
        if (!(error instanceof MissingWatchlist)) throw error;
        const { watchlistExternalId } = error;
        return reply.status(404).send({ ...errorBody(error), watchlistExternalId });
      });

      api.get<Named>('/user/watchlist', async request => {
        const reader = readerOf(request);
        const { entries, paging } = itemsAfter(reader.mine, request.query);
        return { watchlists: entries.map(it => summaryOf(it, reader)), pagingInfo: paging };
      });
      api.get<Named>('/user/watchlist/:id', async request => {
        const reader = readerOf(request);
        const list = find(request.params.id);
        const { entries, paging } = itemsAfter(vodsOf(list, reader), request.query);
        return {
          ...summaryOf(list, reader),
          content: entries.map(reader.see),
          pagingInfo: paging,
        };
      });
      api.post<Named>('/user/watchlist', async request => {
        const reader = readerOf(request);
        checkName(request.body.name, reader);
        return { id: add(reader.me, request.body.name).id };
      });
      api.put<Named>('/user/watchlist/:id', async request => {
        const { list, reader } = own(request);
        checkName(request.body.name, reader);
        list.name = request.body.name;
        return {};
      });
      api.delete<Owned>('/user/watchlist/:owner/:id', async request => {
        const { me } = readerOf(request);
        const list = find(request.params.id);
        if (list.owner === me) lists.delete(list.id);
        list.savedBy.delete(me);
        return {};
      });
      api.post<Owned>('/user/watchlist/:owner/:id/save', async request => {
        const { me } = readerOf(request);
        find(request.params.id).savedBy.add(me);
        return {};
      });

      /** The new order of those that the app has loaded; the others stay behind them. */
      api.post<Filled>('/user/watchlist/:id', async request => {
        const { list } = own(request);
        const first = request.body.content.map(Number).filter(id => list.vods.includes(id));
        list.vods = [...new Set([...first, ...list.vods])];
        return {};
      });
      api.post<Filled>('/user/watchlist/:id/vods', async request => {
        const { list } = own(request);
        list.vods = [...new Set([...request.body.content.map(Number), ...list.vods])];
        return {};
      });
      api.delete<Owned>('/user/watchlist/:id/vods/:vod', async request => {
        const { list } = own(request);
        list.vods = list.vods.filter(id => id !== Number(request.params.vod));
        return {};
      });
      api.get<Owned>('/user/watchlist/:owner/:id/adjacentTo/:vod', async request => {
        const reader = readerOf(request);
        const vods = vodsOf(find(request.params.id), reader);
        return neighboursOf(vods, request.params.vod, reader, request.query.size);
      });
    },
  };
};

/** Tells the app which watchlist it can forget. */
class MissingWatchlist extends ApiError {
  constructor(readonly watchlistExternalId: number) {
    super(404, 'WATCHLIST_NOT_FOUND', 'sorrySomethingWentWrong');
  }
}

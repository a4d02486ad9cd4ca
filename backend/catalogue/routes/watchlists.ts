/*
 * Keeps watchlists in memory and serves the routes that list, edit, share and play through them.
 * The state lives in the closure: lists by id, the members already seen, and the last id given
 * out. In a handler getMember has to run before find, because a member's first request creates the
 * sample lists that find may then look up. Renaming a list or changing its videos goes through
 * own, which adds the owner check. Lists hold only video ids, which getVods turns into catalogue
 * items.
 */
import type { FastifyRequest } from 'fastify';
import type { ContentItem } from '@/api/contentModel';
import type { WatchlistData } from '@/api/watchlist';
import { ApiError, errorBody } from '../../apiError';
import { itemsAfter, type Page } from '../paging';
import { getAdjacentVods } from './adjacent';
import type { CatalogueRoutes } from './types';

interface Watchlist {
  id: number;
  owner: string;
  name: string;
  vods: number[];
  /** The other users who saved this list. */
  savedBy: Set<string>;
}

type Route<Params, Body = unknown> = {
  Params: Params;
  Body: Body;
  Querystring: Page & { size?: string };
};
type Named = Route<{ id: string }, { name: string }>;
type Filled = Route<{ id: string }, { content: number[] }>;
type Owned = Route<{ owner: string; id: string; vod: string }>;

/** Watchlist endpoints. Users can also save another user's list. */
export const watchlists: CatalogueRoutes = ({ getViewer }, { sessions }) => {
  const lists = new Map<number, Watchlist>();
  const known = new Set<string>();
  let lastId = 30;

  function add(owner: string, name: string, vods: number[] = []) {
    lastId += 1;
    const list = { id: lastId, owner, name, vods, savedBy: new Set<string>() };
    lists.set(list.id, list);
    return list;
  }

  function getMember(request: FastifyRequest) {
    const viewer = getViewer(request);
    // The realm is part of the key, so the same member id in two realms has separate lists.
    const me = `${request.headers.realm}:${sessions.requireMember(request).id}`;
    if (!known.has(me)) {
      // Stays marked for good, so the samples are created once and don't return after the member
      // deletes them.
      known.add(me);
      const ids = [...viewer.catalogue.vods.keys()];
      // Takes every step-th id from index first, at most 30: every(9, 4) picks indexes 4, 13, 22
      // and so on.
      const every = (step: number, first: number) =>
        ids.filter((_, index) => index % step === first).slice(0, 30);
      add(me, 'Rainy evenings', every(3, 0));
      add(me, 'With Ada', every(9, 4));
      add(me, 'One day');
      // Owned by someone else and saved by this member, which gives the member a SHARED list from
      // the start.
      add(`${request.headers.realm}:noor`, 'Noor’s finds', every(7, 2)).savedBy.add(me);
    }
    const mine = [...lists.values()].filter(
      ({ owner, savedBy }) => owner === me || savedBy.has(me),
    );
    // The viewer is spread in, so a member can be passed on where a viewer is expected. The array
    // in mine is a snapshot that doesn't gain lists added later.
    return { ...viewer, me, mine };
  }
  type Member = ReturnType<typeof getMember>;

  // An id that the catalogue doesn't know is skipped, so the result can be shorter than the list.
  const getVods = ({ vods }: Watchlist, { catalogue }: Member): ContentItem[] =>
    vods.flatMap(id => catalogue.vods.get(id) ?? []);

  const toSummary = (list: Watchlist, member: Member): WatchlistData => ({
    watchlistExternalId: list.id,
    name: list.name,
    ownership: list.owner === member.me ? 'OWNED' : 'SHARED',
    ownerExternalId: list.owner,
    thumbnails: getVods(list, member)
      .flatMap(({ thumbnailUrl }) => thumbnailUrl ?? [])
      .slice(0, 4),
  });

  function find(id: string) {
    const list = lists.get(Number(id));
    if (!list) throw new MissingWatchlist(Number(id));
    return list;
  }

  function own(request: FastifyRequest<{ Params: { id: string } }>) {
    const member = getMember(request);
    const list = find(request.params.id);
    if (list.owner !== member.me) {
      throw new ApiError(403, 'NOT_YOURS', 'sorrySomethingWentWrong');
    }
    return { list, member };
  }

  /** The app uses the message of these errors as a label key. */
  function checkName(name: string, { mine }: Member) {
    if (!name?.trim()) throw new ApiError(400, 'NO_NAME', 'sorrySomethingWentWrong');
    // Saved lists are in mine too, so somebody else's list can take a name. The match is exact,
    // case and spaces included.
    if (mine.some(list => list.name === name)) {
      throw new ApiError(409, 'NAME_TAKEN', 'watchlistNameTaken');
    }
  }

  return {
    v3(api) {
      api.setErrorHandler((error, _request, reply) => {
        // Other errors are thrown on to the surrounding Fastify error handler; only a missing
        // watchlist gets the extra id in its body.
        if (!(error instanceof MissingWatchlist)) throw error;
        const { watchlistExternalId } = error;
        return reply.status(404).send({ ...errorBody(error), watchlistExternalId });
      });

      api.get<Named>('/user/watchlist', async request => {
        const member = getMember(request);
        const { entries, paging } = itemsAfter(member.mine, request.query);
        return { watchlists: entries.map(it => toSummary(it, member)), pagingInfo: paging };
      });
      api.get<Named>('/user/watchlist/:id', async request => {
        const member = getMember(request);
        const list = find(request.params.id);
        const { entries, paging } = itemsAfter(getVods(list, member), request.query);
        return {
          ...toSummary(list, member),
          content: entries.map(member.personalise),
          pagingInfo: paging,
        };
      });
      api.post<Named>('/user/watchlist', async request => {
        const member = getMember(request);
        checkName(request.body.name, member);
        return { id: add(member.me, request.body.name).id };
      });
      api.put<Named>('/user/watchlist/:id', async request => {
        const { list, member } = own(request);
        checkName(request.body.name, member);
        list.name = request.body.name;
        return {};
      });
      api.delete<Owned>('/user/watchlist/:owner/:id', async request => {
        const { me } = getMember(request);
        const list = find(request.params.id);
        // The owner's delete removes the list for everybody; anyone else only stops saving it.
        if (list.owner === me) lists.delete(list.id);
        list.savedBy.delete(me);
        return {};
      });
      api.post<Owned>('/user/watchlist/:owner/:id/save', async request => {
        const { me } = getMember(request);
        find(request.params.id).savedBy.add(me);
        return {};
      });

      /** Reorders the videos that the app has loaded; the rest keep their order after them. */
      api.post<Filled>('/user/watchlist/:id', async request => {
        const { list } = own(request);
        // Ids that aren't in the list are ignored. The Set below keeps first places, so [1, 2, 3,
        // 4] with content [3, 9, 1] becomes [3, 1, 2, 4].
        const first = request.body.content.map(Number).filter(id => list.vods.includes(id));
        list.vods = [...new Set([...first, ...list.vods])];
        return {};
      });
      api.post<Filled>('/user/watchlist/:id/vods', async request => {
        const { list } = own(request);
        const added = request.body.content.map(Number);
        // One video that is already listed rejects the whole request, before anything is changed.
        if (added.some(id => list.vods.includes(id))) {
          throw new ApiError(409, 'ALREADY_ADDED', 'duplicatedItemMessage');
        }
        list.vods = [...added, ...list.vods];
        return {};
      });
      api.delete<Owned>('/user/watchlist/:id/vods/:vod', async request => {
        const { list } = own(request);
        list.vods = list.vods.filter(id => id !== Number(request.params.vod));
        return {};
      });
      api.get<Owned>('/user/watchlist/:owner/:id/adjacentTo/:vod', async request => {
        const member = getMember(request);
        const vods = getVods(find(request.params.id), member);
        return getAdjacentVods(vods, request.params.vod, member, request.query.size);
      });
    },
  };
};

/** Carries the id, so that the app can remove the watchlist from its store. */
class MissingWatchlist extends ApiError {
  constructor(readonly watchlistExternalId: number) {
    super(404, 'WATCHLIST_NOT_FOUND', 'sorrySomethingWentWrong');
  }
}

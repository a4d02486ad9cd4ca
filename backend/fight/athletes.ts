/*
 * Serves rankings, a name directory and profiles for the promotion that the request's realm header
 * selects. The handlers filter the shared roster, convert the matches to list entries or full
 * profiles and, for the two lists, cut out one page. No state is kept here between requests.
 */
import type { FastifyRequest } from 'fastify';
import { ApiError } from '../apiError';
import { itemsAfter, type Page } from '../catalogue/paging';
import type { Domain } from '../domain';
import { getOrigin } from '../getOrigin';
import { toListEntry, toProfile } from './profiles';
import { getPromotion } from './promotions';
import { getRoster, type RosterFighter } from './roster';

const PATH = '/external-table/mma';
const POUND_FOR_POUND_SIZE = 30;

interface ByIds {
  Querystring: { id?: string | string[] };
}

/**
 * Returns the roster's own array, not a copy, so callers must filter or map before they sort.
 */
const getFighters = ({ headers }: FastifyRequest) => getRoster(getPromotion(headers.realm));

function getRanking(request: FastifyRequest, category = '') {
  const origin = getOrigin(request);
  if (!category.endsWith('POUND_FOR_POUND')) {
    return getFighters(request)
      .filter(fighter => fighter.category === category)
      .map(fighter => toListEntry(origin, fighter));
  }
  // The sort is stable, so equal ranks stay in roster order. For men the eight champions take
  // places 1 to 8 and the Lightweight ranked 1 comes ninth. The new rank replaces the one in the
  // entry, so a champion shows a number here instead of "C".
  return getFighters(request)
    .filter(({ isWoman }) => isWoman === category.startsWith('WOMENS'))
    .sort((one, other) => one.rank - other.rank)
    .slice(0, POUND_FOR_POUND_SIZE)
    .map((fighter, index) => ({ ...toListEntry(origin, fighter), rank: index + 1 }));
}

/** Clients request the first page with the cursor 0. */
function toPage<Entry>(list: Entry[], { rpp, lastSeen }: Page) {
  const { entries, paging } = itemsAfter(list, { rpp, lastSeen: lastSeen === '0' ? '' : lastSeen });
  return { fighters: entries, pagingResponse: paging };
}

/** Unknown ids are left out. */
const getProfiles = (request: FastifyRequest, key: keyof RosterFighter, ids?: string | string[]) =>
  [ids]
    .flat()
    .flatMap(id => getFighters(request).filter(fighter => String(fighter[key]) === id))
    .map(fighter => toProfile(getOrigin(request), getPromotion(request.headers.realm), fighter));

/** The fighter directory, rankings and profiles of the combat-sports realms. */
export const athletes: Domain = ({ sessions }) => ({
  v4(api) {
    api.addHook('preHandler', async request => void sessions.getUser(request));

    api.get<{ Querystring: Page & { ctt?: string } }>(`${PATH}/rankings`, async request =>
      toPage(getRanking(request, request.query.ctt), request.query),
    );
    api.get<{ Querystring: Page & { lastNameStartLetter?: string } }>(
      `${PATH}/fighter`,
      async request => {
        // Without a letter the prefix is empty and matches all fighters. The match is
        // case-sensitive.
        const fighters = getFighters(request)
          .filter(({ lastName }) => lastName.startsWith(request.query.lastNameStartLetter ?? ''))
          .sort((one, other) => one.lastName.localeCompare(other.lastName))
          .map(fighter => toListEntry(getOrigin(request), fighter));
        return toPage(fighters, request.query);
      },
    );
    // Profiles come back in the order of the requested ids, and a repeated id gives its profile
    // twice. Without an id the answer is an empty list.
    api.get<ByIds>(`${PATH}/fighter/profiles`, async request =>
      getProfiles(request, 'id', request.query.id),
    );
    api.get<ByIds>(`${PATH}/fighter/profiles/external`, async request =>
      getProfiles(request, 'feedId', request.query.id),
    );
    // Fastify prefers static paths, so "external" never arrives here as an id.
    api.get<{ Params: { id: string } }>(`${PATH}/fighter/profiles/:id`, async request => {
      const [profile] = getProfiles(request, 'id', request.params.id);
      if (!profile) throw new ApiError(404, 'NOT_FOUND', 'There is no such fighter');
      return profile;
    });
  },
});

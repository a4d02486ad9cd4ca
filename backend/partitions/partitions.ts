/*
 * Offers a realm's teams and interests as partitions, and stores what a member picks. Both GET
 * routes rebuild the partitions for the request and cut lists with getPage, whose lastSeen in one
 * reply is the cursor for the next. PUT works on a copy of the member's selection and stores it
 * only when every partition passes.
 */
import type { FastifyRequest } from 'fastify';
import type { Partition, UserPartitionsRequest } from '@/api/partitions';
import { ApiError } from '../apiError';
import { getRequestTranslator } from '../catalogue/catalogueCache';
import { LEAGUE } from '../catalogue/seeds/basketball';
import type { Domain } from '../domain';
import { getOrigin } from '../getOrigin';
import { imageUrl } from '../images/imageUrl';
import type { ImageKind } from '../images/kinds';
import { brands } from '../realms/brands';

const CLUBS = [
  ...['Arden Falcons', 'Bellmar Rovers', 'Calder Bay', 'Corvin Lions', 'Dunley Town', 'Eastmere'],
  ...['Fenholt Foxes', 'Galden City', 'Harrow Point', 'Ilvane Stars', 'Jorvale Giants', 'Kestrel'],
  ...['Larkhill', 'Marrow Dale', 'Norvane Wolves', 'Oakhollow', 'Port Selwyn', 'Quarry Heath'],
  ...['Redcliff Royals', 'Sable Coast', 'Tarrow United', 'Ulverton Bears', 'Vale Harriers'],
  ...['Westerby', 'Yarrow Hill'],
];
const INTEREST_IMAGES: Record<string, ImageKind> = {
  Interviews: 'face',
  Highlights: 'hoop',
  'Youth teams': 'arena',
  'Behind the scenes': 'stage',
};

/** The basketball realm offers its league's teams. The other realms get two pages of clubs. */
const getTeams = ({ headers }: FastifyRequest) =>
  brands[String(headers.realm)]?.sport === 'basketball'
    ? LEAGUE.clubs.map(({ name }) => name).sort()
    : CLUBS;

/**
 * Built anew for each request, because display names follow its language and teams its realm.
 * Paths and paging use name, while stored selections use mappingKey.
 */
const getPartitions = (request: FastifyRequest) => [
  {
    name: 'TEAM',
    mappingKey: 'clb',
    displayName: getRequestTranslator(request)('Team'),
    minOptions: 1,
    maxOptions: 1,
    optionNames: getTeams(request),
  },
  {
    name: 'INTEREST',
    mappingKey: 'int',
    displayName: getRequestTranslator(request)('Interests'),
    minOptions: 0,
    maxOptions: 3,
    optionNames: Object.keys(INTEREST_IMAGES),
  },
];

interface Paging {
  lastSeen?: string;
  rpp?: string;
}

/** Returns the page that follows the item with the key `lastSeen`. */
function getPage<Item>(all: Item[], getKey: (item: Item) => string, { lastSeen, rpp }: Paging) {
  // An unknown key gives -1 + 1 = 0, so paging starts over at the first item.
  const start = lastSeen ? all.findIndex(item => getKey(item) === lastSeen) + 1 : 0;
  // With 25 clubs and the default of 20, the first page ends at 20, and 20 < 25 reports more; the
  // next runs from 20 to 40, holds 5 items and reports none.
  const end = start + Number(rpp ?? 20);
  const items = all.slice(start, end);
  const last = items.at(-1);
  return {
    items,
    pagingResponse: { lastSeen: last ? getKey(last) : '', moreDataAvailable: end < all.length },
  };
}

/**
 * Values come from the untranslated name, so they stay the same in every language: "Youth teams"
 * becomes "youth-teams". A name without an image of its own gets a crest.
 */
const getOptions = (optionNames: string[], request: FastifyRequest, paging: Paging) =>
  getPage(
    optionNames.map(name => ({
      value: name.toLowerCase().replaceAll(' ', '-'),
      displayName: getRequestTranslator(request)(name),
      selectionLogoUri: imageUrl(getOrigin(request), INTEREST_IMAGES[name] ?? 'crest', name),
    })),
    ({ value }) => value,
    paging,
  );

/** The partitions that a realm offers, and each user's selection. */
export const partitions: Domain = ({ sessions }) => ({
  v4(api) {
    api.get<{ Querystring: Paging & { optionRpp?: string } }>('/partition', async request => {
      // optionRpp sizes the first page of options inside each partition; lastSeen and rpp page the
      // partitions themselves.
      const { optionRpp: rpp, ...paging } = request.query;
      const all = getPartitions(request).map(
        ({ optionNames, ...partition }): Partition => ({
          ...partition,
          options: getOptions(optionNames, request, { rpp }),
        }),
      );
      return getPage(all, ({ name }) => name, paging);
    });

    api.get<{ Params: { name: string }; Querystring: Paging }>(
      '/partition/:name/options',
      async request => {
        const partition = getPartitions(request).find(({ name }) => name === request.params.name);
        if (!partition) throw new ApiError(404, 'NOT_FOUND', 'Partition not found');
        return getOptions(partition.optionNames, request, request.query);
      },
    );

    api.put<{ Body: UserPartitionsRequest }>('/partition', async request => {
      const { partitionDataToAdd, partitionDataToDelete } = request.body;
      const member = sessions.requireMember(request);
      // A copy, so that an error thrown in the loop leaves the member's selection untouched.
      const selected = { ...member.partitions };
      for (const { mappingKey, maxOptions } of getPartitions(request)) {
        const deleted = partitionDataToDelete[mappingKey] ?? [];
        const kept = (selected[mappingKey] ?? []).filter(value => !deleted.includes(value));
        // Deletions came first, so a value in both lists stays selected, and the Set keeps a
        // repeated value from counting twice. Moving from "kestrel" to "larkhill" needs the old
        // team deleted, or two values exceed the limit of 1.
        const values = [...new Set([...kept, ...(partitionDataToAdd[mappingKey] ?? [])])];
        if (values.length > maxOptions) {
          throw new ApiError(400, 'TOO_MANY_OPTIONS', `At most ${maxOptions} of ${mappingKey}`);
        }
        selected[mappingKey] = values;
      }
      member.partitions = selected;
      const realm = String(request.headers.realm ?? '');
      // Made after the assignment above, so the member passed in already has the new selection.
      return { authorisationToken: sessions.accessToken(member, realm, request.ip) };
    });
  },
});

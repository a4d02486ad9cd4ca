import type { FastifyRequest } from 'fastify';
import type { Partition, UserPartitionsRequest } from '@/api/partitions';
import { ApiError } from '../apiError';
import type { Domain } from '../domain';
import { getOrigin } from '../getOrigin';
import { imageUrl } from '../images/imageUrl';

const CLUBS = [
  ...['Arden Falcons', 'Bellmar Rovers', 'Calder Bay', 'Corvin Lions', 'Dunley Town', 'Eastmere'],
  ...['Fenholt Foxes', 'Galden City', 'Harrow Point', 'Ilvane Stars', 'Jorvale Giants', 'Kestrel'],
  ...['Larkhill', 'Marrow Dale', 'Norvane Wolves', 'Oakhollow', 'Port Selwyn', 'Quarry Heath'],
  ...['Redcliff Royals', 'Sable Coast', 'Tarrow United', 'Ulverton Bears', 'Vale Harriers'],
  ...['Westerby', 'Yarrow Hill'],
];
const INTERESTS = ['Interviews', 'Highlights', 'Youth teams', 'Behind the scenes'];

const QUESTIONS = [
  {
    name: 'TEAM',
    mappingKey: 'clb',
    displayName: 'Team',
    minOptions: 1,
    maxOptions: 1,
    answers: CLUBS,
  },
  {
    name: 'INTEREST',
    mappingKey: 'int',
    displayName: 'Interests',
    minOptions: 0,
    maxOptions: 3,
    answers: INTERESTS,
  },
];

interface Paging {
  lastSeen?: string;
  rpp?: string;
}

/** The page behind the item whose key was last seen. */
function pageOf<Item>(all: Item[], keyOf: (item: Item) => string, { lastSeen, rpp }: Paging) {
  const start = lastSeen ? all.findIndex(item => keyOf(item) === lastSeen) + 1 : 0;
  const end = start + Number(rpp ?? 20);
  const items = all.slice(start, end);
  const last = items.at(-1);
  return {
    items,
    pagingResponse: { lastSeen: last ? keyOf(last) : '', moreDataAvailable: end < all.length },
  };
}

const optionsOf = (answers: string[], request: FastifyRequest, paging: Paging) =>
  pageOf(
    answers.map(displayName => ({
      value: displayName.toLowerCase().replaceAll(' ', '-'),
      displayName,
      selectionLogoUri: imageUrl(getOrigin(request), 'crest', displayName),
    })),
    ({ value }) => value,
    paging,
  );

/** What a realm asks its users to choose, and their choices. */
export const partitions: Domain = ({ sessions }) => ({
  v4(api) {
    api.get<{ Querystring: Paging & { optionRpp?: string } }>('/partition', async request => {
      const { optionRpp: rpp, ...paging } = request.query;
      const all = QUESTIONS.map(
        ({ answers, ...question }): Partition => ({
          ...question,
          options: optionsOf(answers, request, { rpp }),
        }),
      );
      return pageOf(all, ({ name }) => name, paging);
    });

    api.get<{ Params: { name: string }; Querystring: Paging }>(
      '/partition/:name/options',
      async request => {
        const question = QUESTIONS.find(({ name }) => name === request.params.name);
        if (!question) throw new ApiError(404, 'NOT_FOUND', 'There is no such partition');
        return optionsOf(question.answers, request, request.query);
      },
    );

    api.put<{ Body: UserPartitionsRequest }>('/partition', async request => {
      const { partitionDataToAdd, partitionDataToDelete } = request.body;
      const member = sessions.requireMember(request);
      const chosen = { ...member.partitions };
      for (const { mappingKey, maxOptions } of QUESTIONS) {
        const deleted = partitionDataToDelete[mappingKey] ?? [];
        const kept = (chosen[mappingKey] ?? []).filter(value => !deleted.includes(value));
        const values = [...new Set([...kept, ...(partitionDataToAdd[mappingKey] ?? [])])];
        if (values.length > maxOptions) {
          throw new ApiError(400, 'TOO_MANY_OPTIONS', `At most ${maxOptions} of ${mappingKey}`);
        }
        chosen[mappingKey] = values;
      }
      member.partitions = chosen;
      const realm = String(request.headers.realm ?? '');
      return { authorisationToken: sessions.accessToken(member, realm, request.ip) };
    });
  },
});

export interface Query {
  query?: string;
  /** Conditions such as "type:VOD OR type:LIVE"; one of them has to hold. */
  filters?: string;
  /** The names of the members whose values are counted. */
  facets?: string[];
  page?: number;
  hitsPerPage?: number;
}

/** A hit with the words that it is found by. */
export interface Entry<Hit> {
  hit: Hit;
  title: string[];
  description: string[];
}

const wordsOf = (text: string) => text.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];

export const entryOf = <Hit>(hit: Hit, title: string, description: string): Entry<Hit> => ({
  hit,
  title: [...new Set(wordsOf(title))],
  description: [...new Set(wordsOf(description))],
});

/**
 * The hits in whose texts every word of the query begins a word, a page of them at a time. Those with
 * all the words in their titles come first.
 */
export function find<Hit extends object>(
  index: Entry<Hit>[],
  { query = '', filters, facets = [], page = 0, hitsPerPage = 20 }: Query,
) {
  const starts = wordsOf(query);
  const conditions = (filters ?? '').split(' OR ').filter(Boolean);
  const isIn = (words: string[]) => (start: string) => words.some(word => word.startsWith(start));

  const allowed = index.filter(
    ({ hit }) => conditions.length === 0 || conditions.some(condition => holds(hit, condition)),
  );
  const byTitle = allowed.filter(({ title }) => starts.every(isIn(title)));
  const byText = allowed.filter(
    entry => !byTitle.includes(entry) && starts.every(isIn([...entry.title, ...entry.description])),
  );
  const found = [...byTitle, ...byText].map(({ hit }) => hit);

  return {
    hits: found.slice(page * hitsPerPage, (page + 1) * hitsPerPage),
    page,
    hitsPerPage,
    nbHits: found.length,
    nbPages: Math.ceil(found.length / hitsPerPage),
    facets: Object.fromEntries(facets.map(name => [name, countValues(found, name)])),
    query,
  };
}

const valuesOf = (hit: object, name: string) =>
  [Reflect.get(hit, name)].flat().filter(value => value !== undefined);

function holds(hit: object, condition: string) {
  const [name = '', value = ''] = condition.split(':');
  const wanted = value.trim().replace(/^"|"$/g, '');
  return valuesOf(hit, name.trim()).some(member => String(member) === wanted);
}

function countValues(hits: object[], name: string) {
  const counts: Record<string, number> = {};
  for (const value of hits.flatMap(hit => valuesOf(hit, name))) {
    counts[value] = (counts[value] ?? 0) + 1;
  }
  return counts;
}

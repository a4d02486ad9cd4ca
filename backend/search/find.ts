/**
 * Searches a list of prepared entries in memory: filters first, then word prefixes, then paging
 * and counting of values. Entries hold their words already split and lowercased by the same
 * tokenizer as the query, which is what makes the two comparable. Nothing is kept between calls.
 */
export interface Query {
  query?: string;
  /** Conditions such as "type:VOD OR type:LIVE"; at least one has to match. */
  filters?: string;
  /** The fields whose values are counted. */
  facets?: string[];
  page?: number;
  hitsPerPage?: number;
}

/** A hit with its searchable words. */
export interface Entry<Hit> {
  hit: Hit;
  title: string[];
  description: string[];
}

/**
 * Splits at everything except letters and digits of any script: "Tip-off, 2" gives tip, off and 2.
 * Text without any gives an empty list.
 */
const tokenize = (text: string) => text.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];

export const createEntry = <Hit>(hit: Hit, title: string, description: string): Entry<Hit> => ({
  hit,
  title: [...new Set(tokenize(title))],
  description: [...new Set(tokenize(description))],
});

/**
 * Returns a page of the hits that match every word of the query by prefix.
 * Title matches rank first.
 */
export function find<Hit extends object>(
  index: Entry<Hit>[],
  { query = '', filters, facets = [], page = 0, hitsPerPage = 20 }: Query,
) {
  // An empty query has no prefixes, so every entry counts as a title match and the index order
  // stands.
  const prefixes = tokenize(query);
  const conditions = (filters ?? '').split(' OR ').filter(Boolean);
  const isIn = (words: string[]) => (prefix: string) => words.some(word => word.startsWith(prefix));

  const filtered = index.filter(
    ({ hit }) => conditions.length === 0 || conditions.some(condition => matches(hit, condition)),
  );
  const byTitle = filtered.filter(({ title }) => prefixes.every(isIn(title)));
  // The words may be spread over both texts, one in the title and another in the description.
  const byText = filtered.filter(
    entry =>
      !byTitle.includes(entry) && prefixes.every(isIn([...entry.title, ...entry.description])),
  );
  // Counts and facets cover all matches, not just the page: with 45 matches and 20 per page there
  // are 3 pages, and page 2 holds the last 5.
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

/**
 * A single value and a list are treated alike, and a missing field yields no values.
 */
const getValues = (hit: object, name: string) =>
  [Reflect.get(hit, name)].flat().filter(value => value !== undefined);

function matches(hit: object, condition: string) {
  const [name = '', value = ''] = condition.split(':');
  // Removes one quote at either end, so type:"VOD" equals type:VOD.
  const expected = value.trim().replace(/^"|"$/g, '');
  return getValues(hit, name.trim()).some(fieldValue => String(fieldValue) === expected);
}

function countValues(hits: object[], name: string) {
  const counts: Record<string, number> = {};
  for (const value of hits.flatMap(hit => getValues(hit, name))) {
    counts[value] = (counts[value] ?? 0) + 1;
  }
  return counts;
}

export interface Query {
  query?: string;
  /** Conditions such as "type:VOD OR type:LIVE"; one of them has to hold. */
  filters?: string;
  page?: number;
  hitsPerPage?: number;
}

const wordsOf = (text: string) => text.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];

/** The hits in whose texts every word of the query begins a word, a page of them at a time. */
export function find<T extends { title: string; description: string }>(
  hits: T[],
  { query = '', filters, page = 0, hitsPerPage = 20 }: Query,
) {
  const conditions = (filters ?? '').split(' OR ').filter(Boolean);
  const found = hits.filter(hit => {
    const words = wordsOf(`${hit.title} ${hit.description}`);
    return (
      wordsOf(query).every(start => words.some(word => word.startsWith(start))) &&
      (conditions.length === 0 || conditions.some(condition => holds(hit, condition)))
    );
  });
  return {
    hits: found.slice(page * hitsPerPage, (page + 1) * hitsPerPage),
    page,
    hitsPerPage,
    nbHits: found.length,
    nbPages: Math.ceil(found.length / hitsPerPage),
    query,
  };
}

function holds(hit: object, condition: string) {
  const [name = '', value = ''] = condition.split(':');
  const wanted = value.trim().replace(/^"|"$/g, '');
  return [Reflect.get(hit, name.trim())].flat().some(member => String(member) === wanted);
}

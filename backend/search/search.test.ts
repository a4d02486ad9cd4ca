/** @jest-environment node */
import { algoliasearch } from 'algoliasearch';
import { settings } from '@/config/settings';

const { APP_ID, APP_KEY, url } = settings.search;
// The client's default timeout of two seconds is too short on a busy machine.
const TIMEOUT = 20_000;
/**
 * Replaces the client's usual hosts with the configured one over plain HTTP, so the real client
 * talks to this backend.
 */
const createClient = (key: string) =>
  algoliasearch(APP_ID, key, {
    hosts: [{ url: new URL(url).host, protocol: 'http', accept: 'readWrite' }],
    timeouts: { connect: TIMEOUT, read: TIMEOUT, write: TIMEOUT },
  });
const indexName = 'prod-vlk.ostrel-livestreaming-events';

test('the real client searches by word prefix and applies filters', async () => {
  const client = createClient(APP_KEY);
  const search = (searchParams: { query: string; filters?: string; hitsPerPage?: number }) =>
    client.searchSingleIndex<{ title: string }>({ indexName, searchParams });

  // Covers case and prefixes at once: "LONG" becomes long and "li" is the start of Light.
  expect((await search({ query: 'LONG li' })).hits[0]).toMatchObject({ title: 'The Long Light' });
  const live = await search({ query: 'race', filters: 'type:LIVE', hitsPerPage: 2 });
  expect(live).toMatchObject({ hits: [{ type: 'LIVE' }, { type: 'LIVE' }], page: 0 });
  // With two hits per page, the page count is half the number of hits, rounded up.
  expect(live.nbPages).toBe(Math.ceil((live.nbHits ?? 0) / 2));

  // One call asks the indexes of two realms, and the results come back in the order of the
  // requests.
  const { results } = await client.search({
    requests: [
      { indexName, query: 'fires', facets: ['type'] },
      { indexName: indexName.replace('ostrel', 'sandbox'), query: 'الضوء الطو' },
    ],
  });
  // The Arabic query ends in an unfinished word and still matches, because translated titles are
  // indexed; the hit keeps its English title.
  expect(results).toMatchObject([
    { facets: { type: { VOD: 1 } } },
    { hits: [{ title: 'The Long Light' }] },
  ]);
});

test('a wrong key is refused', async () => {
  // The application id is right here, so the refusal is due to the key alone.
  await expect(createClient('another').searchSingleIndex({ indexName })).rejects.toMatchObject({
    status: 403,
  });
});

/** @jest-environment node */
import { algoliasearch } from 'algoliasearch';
import { settings } from '../../src/config/settings';

const { APP_ID, APP_KEY, url } = settings.search;
const clientWith = (key: string) =>
  algoliasearch(APP_ID, key, {
    hosts: [{ url: new URL(url).host, protocol: 'http', accept: 'readWrite' }],
  });
const indexName = 'prod-vlk.ostrel-livestreaming-events';

test('the real client finds by the beginnings of words, within its filters', async () => {
  const client = clientWith(APP_KEY);
  const search = (searchParams: { query: string; filters?: string; hitsPerPage?: number }) =>
    client.searchSingleIndex<{ title: string }>({ indexName, searchParams });

  const one = await search({ query: 'LONG li' });
  expect(one).toMatchObject({ hits: [{ title: 'The Long Light' }], page: 0, nbPages: 1 });
  expect((await search({ query: '', filters: 'type:LIVE' })).hits).toHaveLength(1);
  expect(await search({ query: '', hitsPerPage: 2 })).toMatchObject({ nbHits: 3, nbPages: 2 });

  const { results } = await client.search({ requests: [{ indexName, query: 'fires' }] });
  expect(results).toMatchObject([{ nbHits: 1 }]);
});

test('a wrong key is refused', async () => {
  await expect(clientWith('another').searchSingleIndex({ indexName })).rejects.toMatchObject({
    status: 403,
  });
});

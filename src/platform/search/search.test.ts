import { settings } from '@/config/settings';
import * as s from '@/utils/schema';
import { openSearchIndex } from '.';

const { APP_ID, APP_KEY, url } = settings.search;
const index = 'prod-vlk.ostrel-livestreaming-events';

const pageSchema = s.object({
  hits: s.array(s.anyObject),
  page: s.number,
  nbHits: s.number,
  hitsPerPage: s.number,
});

test('returns a page of hits', async () => {
  const search = openSearchIndex({ appId: APP_ID, key: APP_KEY, url, index });
  const first = s.parse(pageSchema, await search.search({ query: '' }), 'page');
  const second = s.parse(pageSchema, await search.search({ query: '', page: 1 }), 'page');
  expect(first).toMatchObject({ page: 0, nbHits: expect.any(Number) });
  expect(first.hits.length).toBe(Math.min(first.nbHits, first.hitsPerPage));
  expect(second.page).toBe(1);
});

test('rejects when the API key is refused', async () => {
  const search = openSearchIndex({ appId: APP_ID, key: 'wrong', url, index });
  await expect(search.search({ query: 'match' })).rejects.toThrow('Invalid Application-ID');
});

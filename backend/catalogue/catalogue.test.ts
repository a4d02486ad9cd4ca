/** @jest-environment node */
import { settings } from '@/config/settings';
import { backend } from '@/testing/backend';

const headers = { 'x-api-key': settings.api.keys.ANDROID_PHONE, realm: 'vlk.ostrel' };

/**
 * Further options are sent as headers, so a test can pass `realm` to replace the default or
 * `Authorization` to act as a member.
 */
async function request(path: string, { method = 'GET', body, ...more }: RequestOptions = {}) {
  const response = await fetch(settings.api.url.production + path, {
    method,
    body: body && JSON.stringify(body),
    headers: { ...headers, ...more, ...(body && { 'Content-Type': 'application/json' }) },
  });
  // Read as text first, because parsing an empty response as JSON would throw.
  const text = await response.text();
  return { status: response.status, body: text && JSON.parse(text) };
}
type RequestOptions = { method?: string; body?: object; realm?: string; Authorization?: string };

/**
 * The result can be spread into the options of `request`, which sends it as a header.
 */
async function signIn() {
  const body = { id: 'robin@velk.example', secret: 'Robin-1234' };
  const session = await request('/v2/login', { method: 'POST', body });
  return { Authorization: `Bearer ${session.body.authorisationToken}` };
}

const ROWS = 'rpp=5&displaySectionLinkBuckets=SHOW&displayEpgBuckets=SHOW&displayGeoblocked=SHOW';
type Named = { exid: string };
type Item = { id: number; accessLevel?: string; favourite?: boolean; live?: boolean };

// Favourites, watchlists and switched events live in the backend, so one test's changes would
// otherwise reach the next.
beforeEach(backend.reset);

// Shortcuts reach further than the loaded rows: 20 shortcuts come with at most 10 rows.
test('home is paged by rows, starting at any shortcut', async () => {
  const first = await request(`/v4/content/home?bpp=10&bspp=20&${ROWS}`);
  const { items, paging } = first.body.bucketShortcuts;
  expect(items).toHaveLength(20);
  expect(paging.moreDataAvailable).toBe(true);
  // A guest's "Continue watching" row is empty, so it has no shortcut.
  const filled = first.body.buckets.filter(
    ({ contentList }: { contentList: Item[] }) => contentList.length > 0,
  );
  // One of the ten rows is the empty one, which leaves nine to match the first nine shortcuts.
  expect(filled).toHaveLength(9);
  expect(filled.map(({ exid }: Named) => exid)).toEqual(
    items.slice(0, 9).map(({ exid }: Named) => exid),
  );

  // Shortcut 12 lies beyond the first page of rows, so its exid must work as a cursor although
  // that row was not loaded. The page then begins with the row after it.
  const further = await request(`/v4/content/home?bpp=30&lastSeen=${items[12].exid}&${ROWS}`);
  expect(further.body.buckets[0].exid).toBe(items[13].exid);
  expect(further.body.paging).toMatchObject({
    lastSeen: expect.any(String),
    moreDataAvailable: false,
  });
  // A section without rows answers with an empty page, not an error.
  expect((await request(`/v4/content/winter?${ROWS}`)).body).toMatchObject({
    buckets: [],
    paging: { moreDataAvailable: false },
  });
});

test.each([
  ['a row', '/v4/content/films/Dramas', 'contentList'],
  ['a playlist', '/v4/playlist/4001', 'vods'],
  ['the history', '/v4/customer/history/vod', 'vods'],
  ['the favourites', '/v4/favourite/vods', 'content'],
])('%s is read to its end by escaped cursors', async (_name, path, list) => {
  const member = await signIn();
  const read: Item[] = [];
  let cursor = '';
  // The limit of 20 pages ends the test if the backend keeps reporting more data.
  for (let page = 0; page < 20; page++) {
    // Cursors can hold characters with a meaning in URLs, so they are escaped before being sent
    // back.
    const { body } = await request(`${path}?rpp=2&lastSeen=${encodeURIComponent(cursor)}`, member);
    // Only a bucket response has a type.
    expect('type' in body).toBe(list === 'contentList');
    read.push(...body[list]);
    cursor = body.paging.lastSeen;
    if (!body.paging.moreDataAvailable) break;
  }
  const whole = await request(`${path}?rpp=100`, member);
  // With two items per page, more than two prove that at least one cursor was followed.
  expect(read.length).toBeGreaterThan(2);
  // Comparing ids with a single large page catches items that were skipped, repeated or reordered
  // between pages.
  expect(read.map(({ id }) => id)).toEqual(whole.body[list].map(({ id }: Item) => id));
  // A malformed cursor is refused with an error body instead of starting again from the first
  // page.
  expect((await request(`${path}?lastSeen=at 2`, member)).body).toMatchObject({
    status: 400,
    code: 'BAD_CURSOR',
    messages: [expect.any(String)],
  });
});

test('popular page 2 continues where the first response ended', async () => {
  const { popularVods } = (await request('/v2/popular')).body;
  const next = (await request('/v2/popular/vods?p=2&resultsPerPage=5')).body;
  const ids = [...popularVods.vods, ...next.vods].map(({ id }: Item) => id);
  // Ten distinct ids mean the two pages do not overlap. Equal totals mean both endpoints count
  // with the same page size.
  expect([new Set(ids).size, next.totalPages]).toEqual([10, popularVods.totalPages]);
});

test('access levels depend on the user, and geo-blocked items can be hidden', async () => {
  const path = '/v2/event/upcoming?rpp=50';
  // Collects the distinct levels in a set, so the number and order of events do not matter.
  const levels = async (requested?: RequestOptions) =>
    new Set(
      (await request(path, requested)).body.events.map(({ accessLevel }: Item) => accessLevel),
    );
  expect(await levels()).toEqual(new Set(['GRANTED', 'GRANTED_ON_SIGN_IN', 'GEOBLOCKED']));
  // After sign-in GRANTED_ON_SIGN_IN is gone, since the audience turns it into GRANTED for
  // members. Geo-blocking does not depend on signing in.
  expect(await levels(await signIn())).toEqual(new Set(['GRANTED', 'GEOBLOCKED']));

  const hidden = await request(`/v4/content/home?bpp=40&rpp=50&displayGeoblocked=HIDE`);
  // Searching the serialised buckets covers items at any depth.
  expect(JSON.stringify(hidden.body.buckets)).not.toContain('GEOBLOCKED');
});

test('each user has favourites of their own', async () => {
  const member = await signIn();
  // Called without options it asks as a guest, which gives the comparison with the member.
  const favourite = async (requested?: RequestOptions) =>
    (await request('/v2/vod/1001', requested)).body.favourite;
  await request('/v2/favourite/vods/1001', { method: 'PUT', body: {}, ...member });
  expect([await favourite(member), await favourite()]).toEqual([true, false]);
  await request('/v2/favourite/vods/1001', { method: 'DELETE', body: {}, ...member });
  expect(await favourite(member)).toBe(false);
});

test('a watchlist can be created with a unique name, filled, reordered and deleted', async () => {
  const member = await signIn();
  // The path is appended to the watchlist root, so an empty path addresses the collection and
  // `/id` one list.
  const send = (method: string, path: string, body: object = {}) =>
    request(`/v3/user/watchlist${path}`, { method, body, ...member });
  const { id } = (await send('POST', '', { name: 'Fog' })).body;
  expect((await send('POST', '', { name: 'Fog' })).body).toMatchObject({
    status: 409,
    messages: ['watchlistNameTaken'],
  });
  await send('POST', `/${id}/vods`, { content: [1002] });
  await send('POST', `/${id}/vods`, { content: [1001] });
  // Posting to the list itself sets the order, whereas posting to its `vods` adds items.
  await send('POST', `/${id}`, { content: [1002, 1001] });
  const list = (await request(`/v3/user/watchlist/${id}`, member)).body;
  expect(list).toMatchObject({ name: 'Fog', content: [{ id: 1002 }, { id: 1001 }] });
  // Deleting needs the owner's id in the path as well, which is why the list is fetched first.
  await send('DELETE', `/${list.ownerExternalId}/${id}`);
  expect(await request(`/v3/user/watchlist/${id}`, member)).toMatchObject({
    status: 404,
    body: { watchlistExternalId: id },
  });
  // A guest is refused, as watchlists belong to a signed-in user.
  expect((await request('/v3/user/watchlist')).status).toBe(403);
});

test('an event ended through the dev endpoint is no longer live', async () => {
  const live = async (): Promise<Item[]> => (await request('/v2/event/live?rpp=50')).body.events;
  const [event] = await live();
  // The dev endpoint sits at the root of the host, so the path of the API URL is dropped.
  const { origin } = new URL(settings.api.url.production);
  // The headers carry the realm, which is part of the key under which the switch is stored.
  await fetch(`${origin}/__dev/event`, {
    method: 'POST',
    headers,
    body: JSON.stringify({ id: event?.id, live: false }),
  });
  expect((await live()).map(({ id }) => id)).not.toContain(event?.id);
});

test('a channel’s programmes follow one another, and play the video of an episode', async () => {
  const guide = await request('/v4/epg?rpp=3', { realm: 'vlk.corvel' });
  expect(guide.body.pagingResponse.moreDataAvailable).toBe(true);
  const [{ programmes }] = guide.body.channels;
  // Slicing off the first programme shifts the index by one, so `index` points at the predecessor:
  // index 0 compares the start of programme 1 with the end of programme 0.
  for (const [index, { startDate }] of programmes.slice(1).entries()) {
    expect(Date.parse(startDate)).toBeGreaterThanOrEqual(Date.parse(programmes[index].endDate));
  }
  // Not all programmes have a video, so the test looks for one that does.
  const { vodId, episode } = programmes.find((it: { vodId?: number }) => it.vodId);
  const vod = await request(`/v2/vod/${vodId}?includePlaybackDetails=URL`, { realm: 'vlk.corvel' });
  expect(vod.body.title).toContain(episode);
  // Follows the chain a player would: the video gives a callback URL, which returns the streams,
  // and the first HLS address must answer.
  const playback = await (await fetch(vod.body.playerUrlCallback)).json();
  expect((await fetch(playback.hls[0].url)).status).toBe(200);
});

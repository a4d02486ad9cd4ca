/*
 * Runs the store against a scripted backend to check how a guide of channels is loaded, refreshed,
 * extended with programmes and channels, and marked with favourites. All tests but the last start
 * from a guide that a helper loads through the real request action. The usual path is to override
 * a response, dispatch an action, wait for the requests and read the outcome from state. An
 * override has to be in place before the dispatch that needs it. Some assertions deliberately come
 * before the wait, because they check what the request action changes by itself.
 */
import { alert } from '@/platform/alert/index.scripted';
import { setupApp } from '@/testing/setupApp';
import { ContentActions } from './actions';
import { ContentSelectors } from './selectors';

/**
 * All times fall on one UTC day, so a test names only the hour and minute: `at('10:00')` gives
 * `2024-05-01T10:00:00.000Z`.
 */
const at = (time: string) => `2024-05-01T${time}:00.000Z`;
/**
 * With a null `id`, the stored programme takes its start time as its id.
 */
const programme = (id: number | null, startDate: string, endDate: string) => ({
  id,
  startDate: at(startDate),
  endDate: at(endDate),
  programme: `From ${startDate}`,
});
/**
 * The category and channel ids form the stored key, and the event id is derived from the channel:
 * `channel(3, 12)` is stored as `EPG.3.12` and belongs to live event 112.
 */
const channel = (categoryId: number, channelId: number, programmes: object[] = []) => ({
  type: 'EPG' as const,
  categoryId,
  channelId,
  name: `Channel ${channelId}`,
  liveEventId: 100 + channelId,
  programmes,
});

/** By default, the guide has channel 12 in two categories and channel 13 in one. */
async function setupAppWithGuide(
  contentList = [channel(3, 12, [programme(1, '10:00', '11:00')]), channel(4, 12), channel(3, 13)],
) {
  const app = await setupApp();
  const guide = { exid: 'guide', type: 'EPG', backgroundVideoState: 'ENABLED', contentList };
  const paging = { lastSeen: 'end', moreDataAvailable: false };
  const body = { buckets: [{ ...guide, paging }], paging };
  await app.backend.override('GET', '/content/epg', { body });
  app.dispatch(ContentActions.fetchContentRequest({ section: 'epg' }));
  await app.waitForRequests();
  // Forgets the request that loaded the guide, so that `requests()` returns only what the test
  // itself has sent.
  await app.backend.clearRequests();
  return {
    app,
    // Reads `app.state` on every call, so the same function shows the channel before and after a
    // dispatch.
    getChannel: (key: string) => ContentSelectors.getContent(app.state, key),
  };
}

test('a channel is stored per category, with programme times in milliseconds', async () => {
  const { app, getChannel } = await setupAppWithGuide();
  // Channel 12 has two entries because the category is part of the key. The keys follow the order
  // of the response.
  expect(Object.keys(app.state.content.contents)).toEqual(['EPG.3.12', 'EPG.4.12', 'EPG.3.13']);
  expect(getChannel('EPG.3.12')).toMatchObject({
    id: '3.12',
    eventId: 112,
    programmes: [{ id: 1, startDate: Date.parse(at('10:00')), endDate: Date.parse(at('11:00')) }],
  });
  expect(app.state.content.sections.epg?.sectionHasBackgroundVideo).toBe(true);
});

test('a refresh is counted although it brings the same guide again', async () => {
  const { app } = await setupAppWithGuide();
  expect(app.state.content.buckets.guide?.fetchCount).toBe(1);
  app.dispatch(ContentActions.fetchContentRequest({ section: 'epg' }));
  await app.waitForRequests();
  expect(app.state.content.buckets.guide?.fetchCount).toBe(2);
});

test('new programmes are merged without duplicates and sorted by start', async () => {
  const { app, getChannel } = await setupAppWithGuide();
  // Programme 1 is already stored with an end of 11:00 and comes again with 12:00. The other
  // programme has no id, and channel 99 is not in the guide. The channels are keyed without a
  // category.
  const body = {
    channels: {
      12: [programme(1, '10:00', '12:00'), programme(null, '08:00', '10:00')],
      99: [programme(5, '08:00', '10:00')],
    },
    maxProgrammeWindowSecs: 3600,
  };
  await app.backend.override('GET', '/epg/content/programmes', { body });
  const request = { bucketId: 'guide', from: 0, to: Date.parse(at('12:00')) };
  app.dispatch(ContentActions.fetchEPGNextProgrammesRequest(request));
  // Checked before waiting, because the request action itself has to set the flag.
  expect(app.state.content.buckets.guide).toMatchObject({ isFetchingNextProgrammes: true });
  await app.waitForRequests();

  // Channel 12 is sent once per category, hence twice. Matching an array also compares its length,
  // so this proves that a single request was sent. `from: 0` becomes the epoch as an ISO date.
  expect(await app.backend.requests()).toMatchObject([
    {
      query: {
        categorisedChannelId: ['12', '12', '13'],
        channelId: ['12', '12', '13'],
        from: '1970-01-01T00:00:00.000Z',
        to: at('12:00'),
      },
    },
  ]);
  // The programme without an id sorts first and is identified by its start in milliseconds.
  // Programme 1 keeps its stored end of 11:00, so a duplicate does not replace what is there.
  const start = Date.parse(at('08:00'));
  expect(getChannel('EPG.3.12')).toMatchObject({
    programmes: [
      { id: start, startDate: start },
      { id: 1, endDate: Date.parse(at('11:00')) },
    ],
  });
  expect(app.state.content.buckets.guide).toMatchObject({
    isFetchingNextProgrammes: false,
    maxProgrammeWindowSecs: 3600,
  });
});

test('the programmes of a long guide come in several responses, stored as they come', async () => {
  // One channel more than the 25 that fit in a request, so the programmes need two requests.
  const channels = Array.from({ length: 26 }, (_, index) => channel(3, index + 1));
  const { app, getChannel } = await setupAppWithGuide(channels);
  const body = { channels: { 1: [programme(1, '08:00', '10:00')] } };
  // Answers a single request. The override after it makes the other one fail.
  await app.backend.override('GET', '/epg/content/programmes', { body, times: 1 });
  await app.backend.override('GET', '/epg/content/programmes', { status: 500 });
  const request = { bucketId: 'guide', from: 0, to: 1 };
  app.dispatch(ContentActions.fetchEPGNextProgrammesRequest(request));
  await app.waitForRequests();

  const requests = await app.backend.requests();
  expect(requests.map(({ query }) => [query.channelId].flat().length)).toEqual([25, 1]);
  // The programmes of the first response stay although the second request failed, while the bucket
  // as a whole is marked with an error.
  expect(getChannel('EPG.3.1')).toMatchObject({ programmes: [{ id: 1 }] });
  expect(app.state.content.buckets.guide?.error).toBe(true);
});

test('failed programmes count until the next request, and not as a failed page', async () => {
  const { app } = await setupAppWithGuide();
  await app.backend.override('GET', '/epg/content/programmes', { status: 500 });
  const request = { bucketId: 'guide', from: 0, to: Date.parse(at('12:00')) };
  app.dispatch(ContentActions.fetchEPGNextProgrammesRequest(request));
  await app.waitForRequests();
  const { guide } = app.state.content.buckets;
  // `hasNextPageFailed` concerns pages of channels. It may be missing from the bucket, so
  // `Boolean()` lets undefined count as false.
  expect([guide?.error, Boolean(guide?.hasNextPageFailed)]).toEqual([true, false]);
  app.dispatch(ContentActions.fetchEPGNextProgrammesRequest(request));
  // There is no wait here: the new request clears the old error before any response arrives.
  expect(app.state.content.buckets.guide?.error).toBe(false);
});

test('a language change drops pending programmes', async () => {
  const { app } = await setupAppWithGuide();
  // The delay keeps the request pending while the content is emptied. The failure would come
  // afterwards, and it must not bring the bucket back.
  await app.backend.override('GET', '/epg/content/programmes', { status: 500, delayMs: 50 });
  app.dispatch(ContentActions.fetchEPGNextProgrammesRequest({ bucketId: 'guide', from: 0, to: 1 }));
  app.dispatch(ContentActions.empty());
  await app.waitForRequests();
  expect(app.state.content.buckets).toEqual({});
});

test('a background video goes with its guide', async () => {
  const { app } = await setupAppWithGuide();
  // The guide has set the flag to true. A response without buckets has to replace that value, not
  // be combined with it.
  app.dispatch(ContentActions.fetchContentSuccess({ section: 'epg', cursor: null, buckets: [] }));
  expect(app.state.content.sections.epg?.sectionHasBackgroundVideo).toBe(false);
});

test('concurrent programme and favourite requests do not cancel each other', async () => {
  const { app, getChannel } = await setupAppWithGuide();
  await app.backend.override('POST', '/epg/favourite/channel/add', { body: {} });
  // Each response is used once, so the two programme requests bring different programmes, and a
  // cancelled request would leave programme 2 or 3 missing.
  for (const [id, start, end] of [
    [2, '11:00', '12:00'],
    [3, '12:00', '13:00'],
  ] as const) {
    const body = { channels: { 12: [programme(id, start, end)] } };
    await app.backend.override('GET', '/epg/content/programmes', { body, times: 1 });
  }
  // Nothing is awaited inside the loop, so both programme requests and both favourite requests are
  // under way together.
  for (const channelId of [12, 13]) {
    const range = { from: Date.parse(at('11:00')), to: Date.parse(at('13:00')) };
    app.dispatch(ContentActions.fetchEPGNextProgrammesRequest({ bucketId: 'guide', ...range }));
    const request = { channelIds: [channelId], shouldFavourite: true };
    app.dispatch(ContentActions.favouriteEPGChannelRequest(request));
  }
  await app.waitForRequests();
  expect(getChannel('EPG.3.12')).toMatchObject({
    favourite: true,
    programmes: [{ id: 1 }, { id: 2 }, { id: 3 }],
  });
  expect(getChannel('EPG.3.13')).toMatchObject({ favourite: true });
});

test('the next page of channels is appended', async () => {
  const { app } = await setupAppWithGuide();
  // Channel 13 is already in the guide under the same category, and only channel 14 is new.
  const contentList = [channel(3, 13), channel(3, 14)];
  const body = { exid: 'guide', type: 'EPG', contentList, paging: {} };
  await app.backend.override('GET', '/content/epg/bucket/guide', { body });
  const bucketProps = { resultPerPage: 2, pd: 1, includeLastSeen: false };
  const request = { bucketId: 'guide', section: 'epg', bucketProps };
  app.dispatch(ContentActions.fetchEPGByChannelIdRequest(request));
  await app.waitForRequests();
  // The bucket properties are sent as strings, and `resultPerPage` is shortened to `rpp`.
  expect(await app.backend.requests()).toMatchObject([
    { query: { rpp: '2', pd: '1', includeLastSeen: 'false' } },
  ]);
  // Channel 13 is not repeated, because its key `EPG.3.13` was already listed. Channel 12 stays
  // twice, as its two entries have different keys.
  expect(ContentSelectors.getEPGChannelIdsByBucketId(app.state, 'guide')).toEqual([12, 12, 13, 14]);
});

test('a page of channels that names no bucket counts as failed', async () => {
  const { app } = await setupAppWithGuide();
  // Without `bucketId` or `exid`, the response does not say which bucket it belongs to.
  const body = { type: 'EPG', contentList: [channel(3, 14)] };
  await app.backend.override('GET', '/content/epg/bucket/guide', { body });
  app.dispatch(ContentActions.fetchContentNextPageRequest({ bucketId: 'guide', section: 'epg' }));
  await app.waitForRequests();
  // Proves that the page was requested, so the error below comes from handling the response.
  expect(await app.backend.requests()).toHaveLength(1);
  expect(app.state.content.buckets.guide).toMatchObject({ error: true, isFetchingNext: false });
});

test('a favourite channel is marked in all its categories and on its live event', async () => {
  const { app, getChannel } = await setupAppWithGuide();
  // The ids used below, 112 and 113, are the live events of channels 12 and 13.
  // `programmingInfo.channelId` is what ties an event to its channel.
  const event = (id: number, channelId: number) =>
    ContentActions.fetchContentByIdSuccess({ id, type: 'LIVE', programmingInfo: { channelId } });
  app.dispatch(event(112, 12));
  app.dispatch(event(113, 13));
  const path = '/epg/favourite/channel/add';
  // Fails the first attempt only; the override after it lets the second succeed.
  await app.backend.override('POST', path, { status: 500, times: 1 });
  await app.backend.override('POST', path, { body: {} });
  const request = { channelIds: [12], shouldFavourite: true };
  app.dispatch(ContentActions.favouriteEPGChannelRequest(request));
  await app.waitForRequests();
  alert.press('OK');
  // A failed request leaves the flag unset, not false.
  expect(getChannel('EPG.3.12')?.favourite).toBeUndefined();

  app.dispatch(ContentActions.favouriteEPGChannelRequest(request));
  await app.waitForRequests();
  // The failed attempt is recorded as well, so the second one is the last in the list.
  expect((await app.backend.requests()).at(-1)).toMatchObject({ body: { channels: [12] } });
  expect(getChannel('EPG.3.12')?.favourite).toBe(true);
  expect(getChannel('EPG.4.12')?.favourite).toBe(true);
  expect(getChannel('EPG.3.13')?.favourite).toBeUndefined();
  expect(getChannel('LIVE.112')?.favouriteChannel).toBe(true);
  expect(getChannel('LIVE.113')?.favouriteChannel).toBeUndefined();
});

test('the current programme uses the app language, falling back to the channel default', async () => {
  const app = await setupApp();
  // The stored genre has no counterpart in the update, which shows whether old text survives a new
  // programme.
  const currentProgramme = { programme: 'The news', genre: 'News', startDate: at('09:00') };
  const programmingInfo = { channelId: 12, currentProgramme };
  app.dispatch(ContentActions.fetchContentByIdSuccess({ id: 7, type: 'LIVE', programmingInfo }));
  // The title exists in both languages, but the episode only in the default `en_US`. With `es_ES`
  // preferred, the result is `La carrera` and `Lap one`.
  const update = {
    defaultLocale: { language: 'en', region: 'US' },
    currentProgramme: {
      startDate: at('10:00'),
      programme: { localisedValues: { en_US: 'The race', es_ES: 'La carrera' } },
      episode: { localisedValues: { en_US: 'Lap one' } },
    },
  };
  // The same update is sent for events 7 and 8. Event 8 is not stored, so it must not create an
  // entry.
  app.dispatch(
    ContentActions.updateLocalisedLiveProgramme({
      programmingInfo: [7, 8].map(liveEventId => ({ ...update, liveEventId })),
      preferredLocale: 'es_ES',
    }),
  );
  // `toEqual` ignores properties that are undefined, such as the genre that the update has
  // cleared.
  expect(app.state.content.contents).toEqual({
    'LIVE.7': {
      id: 7,
      type: 'LIVE',
      programmingInfo: {
        channelId: 12,
        currentProgramme: {
          startDate: at('10:00'),
          programme: 'La carrera',
          episode: 'Lap one',
        },
      },
    },
  });
});

import { convertUnixToISO, ONE_DAY, ONE_HOUR } from '@/services/dates';
import { ContentActions } from '@/store/content/actions';
import { EPGPlayerActions, EPGPlayerSelectors } from '@/store/epgPlayer/slice';
import { epgPlayerSagas } from '@/store/epgPlayer/watchers';
import { SessionActionTypes } from '@/store/session/slice';
import { startWatchers } from '@/store/store';
import { setupApp } from '@/testing/setupApp';
import { EPGActions } from './actions';
import { EPGSelectors } from './selectors';
import { epgSagas } from './watchers';

startWatchers(epgSagas, epgPlayerSagas);

const at = (hour: number) => Date.UTC(2030, 0, 1, hour);
const iso = (hour: number) => convertUnixToISO(at(hour));
const programme = (id: number | undefined, hour: number, episode = `at ${hour}`) => ({
  id,
  episode,
  startDate: iso(hour),
  endDate: iso(hour + 1),
});
const page = (from: number, to: number, channels: unknown[], lastSeen = 'first') => ({
  channels,
  pagingResponse: { moreDataAvailable: true, lastSeen },
  programmePagingResponse: { from: iso(from), to: iso(to) },
});
const firstPage = page(10, 20, [
  { channelId: 2, name: 'Two', logoUrl: 'two.png', programmes: [programme(1, 10)] },
  { channelId: 1, name: 'One', programmes: [programme(undefined, 12)] },
]);

async function setup() {
  const app = await setupApp();
  async function fetch(action: Parameters<typeof app.dispatch>[0], body?: unknown) {
    await app.backend.override('GET', '/epg', body ? { body, times: 1 } : { status: 500 });
    app.dispatch(action);
    await app.waitForRequests();
    return (await app.backend.requests()).at(-1)?.query;
  }
  return { app, fetch };
}

test('a first request sends only its set fields and stores the page', async () => {
  const { app, fetch } = await setup();
  const request = { from: at(10), to: 0, rpp: 20, channel: [], lastSeen: '' };
  expect(await fetch(EPGActions.fetchRequest(request), firstPage)).toEqual({
    from: '2030-01-01T10:00:00.000Z',
    rpp: '20',
  });

  expect(app.state.epg).toMatchObject({
    ids: [2, 1],
    channelMetadata: { canFetchMore: true, lastSeen: 'first' },
    programmeMetadata: { from: at(10), to: at(20), length: 10 * ONE_HOUR },
  });
  expect(EPGSelectors.getChannelById(app.state, 1)?.programmes).toEqual([
    { episode: 'at 12', startDate: at(12), endDate: at(13) },
  ]);
  const filled = EPGSelectors.getChannelWithinTimeRangeById(app.state, 1, [at(11), at(13)]);
  expect(filled?.map(({ placeholder }) => placeholder)).toEqual([true, undefined]);
  expect(EPGSelectors.getChannelWithinTimeRangeById(app.state, 9, [0, 1])).toBeNull();
});

test('next programmes merge into the channels, and stored copies win', async () => {
  const { app, fetch } = await setup();
  await fetch(EPGActions.fetchRequest({}), firstPage);
  const programmes = [programme(1, 10, 'changed'), programme(1, 6)];
  const next = page(6, 12, [{ channelId: 2, name: 'Renamed', programmes }], 'ignored');
  const request = { from: at(6), channel: [2, 1], rpp: 20 };

  expect(await fetch(EPGActions.fetchNextProgrammes(request), next)).toEqual({
    from: iso(6),
    to: convertUnixToISO(at(20) + ONE_DAY),
    channel: ['2', '1'],
    lastSeen: 'first',
  });
  expect(app.state.epg).toMatchObject({
    ids: [2, 1],
    channelMetadata: { lastSeen: 'first' },
    programmeMetadata: { from: at(6), to: at(20), length: 6 * ONE_HOUR },
  });
  expect(EPGSelectors.getChannelById(app.state, 2)).toMatchObject({
    name: 'Renamed',
    logoUrl: 'two.png',
    programmes: [{ episode: 'at 6' }, { episode: 'at 10' }],
  });
});

test('next channels cover the stored window, and a failure keeps what is stored', async () => {
  const { app, fetch } = await setup();
  await fetch(EPGActions.fetchRequest({}), firstPage);
  const next = page(10, 20, [{ channelId: 7, name: 'Seven' }], 'second');
  const query = await fetch(EPGActions.fetchNextChannels(), next);
  expect(query).toEqual({ from: iso(10), to: iso(20), rpp: '5', lastSeen: 'first' });

  await fetch(EPGActions.fetchNextChannels());
  expect(app.state.epg).toMatchObject({
    ids: [2, 1, 7],
    channelMetadata: { lastSeen: 'second' },
    isFetchingNextChannels: false,
    error: true,
  });
  app.dispatch(EPGActions.fetchNextProgrammes());
  expect(app.state.epg.error).toBe(false);
  app.dispatch(EPGActions.fetchFailure());
  app.dispatch(EPGActions.fetchNextProgrammeSuccess({ ...next, channels: [] }));
  expect(app.state.epg.error).toBe(true);
  app.dispatch(EPGActions.reload());
  expect(app.state.epg).toMatchObject({ ids: [], emptied: true, error: false });
});

test("a malformed channel or programme costs only itself in the player's guide", async () => {
  const { app, fetch } = await setup();
  const programmes = [{ id: 1, startDate: 'soon' }, null, programme(2, 10)];
  await fetch(EPGPlayerActions.fetchRequest({}), { channels: [7, { channelId: 1, programmes }] });

  expect(EPGPlayerSelectors.getChannelArray(app.state)).toMatchObject([
    { channelId: 1, programmes: [{ id: 2 }] },
  ]);
  expect(app.state.epg.ids).toEqual([]);
});

test('a response that arrives after a log-out is dropped', async () => {
  const { app } = await setup();
  await app.backend.override('GET', '/epg', { body: firstPage });
  app.dispatch(EPGActions.fetchRequest({}));
  app.dispatch({ type: SessionActionTypes.LOG_OUT });
  await app.waitForRequests();
  expect(app.state.epg).toMatchObject({ ids: [], isFetching: false });
});

test('a language change empties the guide, and drops a response in the old language', async () => {
  const { app, fetch } = await setup();
  await fetch(EPGActions.fetchRequest({}), firstPage);
  await app.backend.override('GET', '/epg', { body: firstPage, delayMs: 100, times: 1 });
  app.dispatch(EPGActions.fetchNextProgrammes());
  app.dispatch(ContentActions.empty());
  await app.waitForRequests();
  expect(app.state.epg).toMatchObject({ ids: [], isFetchingNextProgrammes: false });
});

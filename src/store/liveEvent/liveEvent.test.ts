/*
 * Runs the live event list through the whole app against a mocked backend. The tests cover paging,
 * overlap between requests and realtime messages, and failures. Backend overrides are queued
 * before the dispatch that uses them, and assertions on responses wait for the requests to finish.
 * Realtime updates without a request are checked directly after the dispatch.
 */
import { setupApp } from '@/testing/setupApp';
import { LiveEventActions } from './actions';
import { LiveEventSelectors } from './selectors';

const event = (id: number) => ({ id, type: 'LIVE' as const, title: `Event ${id}`, live: true });
/**
 * Each page answers one request, so two overrides of the same path serve two requests in turn.
 */
const page = (number: number, ...ids: number[]) => ({
  body: { events: ids.map(event), page: number, totalPages: 2, totalResults: 3 },
  times: 1,
});

test('live events are paginated without duplicates', async () => {
  const app = await setupApp();
  await app.backend.override('GET', '/event/live', page(1, 7, 8));
  // Event 8 is on both pages, as happens when the list shifts between requests. It must be listed
  // once.
  await app.backend.override('GET', '/event/live', page(2, 8, 9));
  app.dispatch(LiveEventActions.fetchRequest({ rpp: 2 }));
  await app.waitForRequests();
  expect(app.state.liveEvent.paging).toMatchObject({ page: 1, moreDataAvailable: true });

  app.dispatch(LiveEventActions.fetchNextPageRequest({ p: 2, rpp: 2 }));
  expect(app.state.liveEvent.isFetchingNext).toBe(true);
  await app.waitForRequests();
  const bucket = LiveEventSelectors.getBucket(app.state);
  expect(bucket).toMatchObject({
    bucketId: 'LIVE',
    contentList: [event(7), event(8), event(9)],
    isFetchingNext: false,
    paging: { moreDataAvailable: false },
  });
  // The first request sends no page number, and the numbers arrive as query strings.
  expect((await app.backend.requests()).map(({ query }) => query)).toEqual([
    { rpp: '2' },
    { p: '2', rpp: '2' },
  ]);
});

test('a refresh cancels a pending next page', async () => {
  const app = await setupApp({ liveEvent: { ids: ['LIVE.7', 'LIVE.8'] } });
  // Slow enough that the refresh starts and finishes while page 3 is still pending.
  await app.backend.override('GET', '/event/live', { ...page(3, 9), delayMs: 200 });
  await app.backend.override('GET', '/event/live', page(1, 7));
  app.dispatch(LiveEventActions.fetchNextPageRequest({ p: 3 }));
  // Makes sure that the delayed answer goes to the next page and not to the refresh.
  await app.backend.waitForArrival('/event/live', 1);
  app.dispatch(LiveEventActions.fetchRequest());
  await app.waitForRequests();
  // A next page that was not cancelled would add LIVE.9 to the list.
  expect(app.state.liveEvent).toMatchObject({ ids: ['LIVE.7'], isFetchingNext: false });
});

test.each([
  ['first', () => LiveEventActions.fetchRequest()],
  ['next', () => LiveEventActions.fetchNextPageRequest({ p: 2 })],
])('an event that ends while a %s page loads is no longer counted', async (_, request) => {
  const app = await setupApp();
  const response = { body: { events: [event(7), event(8)], totalResults: 2 } };
  await app.backend.override('GET', '/event/live', { ...response, times: 1 });
  // The delayed response still lists event 7 and a total of 2, although its end is reported
  // meanwhile.
  await app.backend.override('GET', '/event/live', { ...response, delayMs: 100 });
  app.dispatch(LiveEventActions.fetchRequest());
  await app.waitForRequests();

  const end = (id: number) =>
    app.dispatch(LiveEventActions.removeEvent({ content: { id }, shouldUpdateContent: false }));
  app.dispatch(request());
  end(7);
  await app.waitForRequests();
  // Both cases must give 2 - 1 = 1. A first page brings a new total from which the end has to be
  // taken again, while a next page leaves the corrected total alone.
  expect(LiveEventSelectors.getTotalCount(app.state)).toBe(1);
  end(8);
  expect(LiveEventSelectors.getTotalCount(app.state)).toBe(0);
});

test('a failed request keeps the list', async () => {
  const app = await setupApp({ liveEvent: { ids: ['LIVE.7'], totalResults: 1 } });
  await app.backend.override('GET', '/event/live', { status: 500 });
  app.dispatch(LiveEventActions.fetchRequest());
  await app.waitForRequests();
  expect(app.state.liveEvent).toMatchObject({ ids: ['LIVE.7'], isFetching: false, error: true });
});

const { addEvent, removeEvent } = LiveEventActions;

// The columns are the title, action, event id, whether the event is watched, and the expected ids
// and count. Each row starts with event 7 listed and a count of 1.
test.each([
  ['a new event is counted', addEvent, 9, false, ['LIVE.7'], 2],
  ['a watched event is also listed', addEvent, 9, true, ['LIVE.7', 'LIVE.9'], 2],
  ['an already listed event changes nothing', addEvent, 7, true, ['LIVE.7'], 1],
  ['an ended event is no longer counted', removeEvent, 7, false, ['LIVE.7'], 0],
  ['an ended, watched event is also unlisted', removeEvent, 7, true, [], 0],
  ['an ended event that was not counted changes nothing', removeEvent, 9, false, ['LIVE.7'], 1],
  ['an update without an id changes nothing', removeEvent, undefined, true, ['LIVE.7'], 1],
])('realtime update: %s', async (_, update, id, shouldUpdateContent, ids, count) => {
  const contents = { 'LIVE.7': event(7) };
  const app = await setupApp({
    content: { contents },
    liveEvent: { ids: ['LIVE.7'], totalResults: 1 },
  });
  app.dispatch(update({ content: { id, title: 'Final' }, shouldUpdateContent }));
  expect(app.state.liveEvent.ids).toEqual(ids);
  expect(LiveEventSelectors.getTotalCount(app.state)).toBe(count);
});

// Event 7 stays in the ids throughout, because no update here changes the list. What the messages
// have recorded must therefore outrank the list: the second end of 7 finds it listed but already
// uncounted.
test('each event is counted once while it is live, whatever the messages repeat', async () => {
  const app = await setupApp({ liveEvent: { ids: ['LIVE.7'], totalResults: 1 } });
  // A positive number starts that event and a negative one ends it. From 1, the end of 7 gives 0
  // and its repeat changes nothing, 8 gives 1 just once, and so on.
  const counts = [-7, -7, 8, 8, -8, 7, 9, -7, -9].map(id => {
    const update = { content: { id: Math.abs(id) }, shouldUpdateContent: false };
    app.dispatch(id > 0 ? addEvent(update) : removeEvent(update));
    return LiveEventSelectors.getTotalCount(app.state);
  });
  expect(counts).toEqual([0, 0, 1, 1, 0, 1, 2, 1, 0]);
});

// Messages carry a bare id, while the stored key begins with the content type, so both possible
// keys must be tried.
test('messages also find an event that the backend lists as LIVE_EVENT', async () => {
  const contents = { 'LIVE_EVENT.7': { ...event(7), type: 'LIVE_EVENT' as const } };
  const liveEvent = { ids: ['LIVE_EVENT.7'], totalResults: 1 };
  const app = await setupApp({ content: { contents }, liveEvent });
  const update = { content: { id: 7 }, shouldUpdateContent: true };
  app.dispatch(addEvent(update));
  expect(app.state.liveEvent).toMatchObject(liveEvent);
  app.dispatch(removeEvent(update));
  expect(app.state.liveEvent).toMatchObject({ ids: [], totalResults: 0 });
  // The stored item is also marked as ended, under the key it was saved with.
  expect(app.state.content.contents['LIVE_EVENT.7']?.live).toBe(false);
});

/*
 * Tests the fight statistics from dispatched action to selector, with a mocked backend and a
 * signed-in user. They cover which events and fights are chosen, ids of mixed types, live updates,
 * and responses that fail or come late. Each test gets a new app with the statistics sagas
 * started, so no state carries over.
 */
import { fightPublicationSchema } from '@/api/liveStat';
import { startWatchers } from '@/store';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import * as s from '@/utils/schema';
import { LiveStatActions } from './actions';
import { LiveStatSelectors } from './selectors';
import { liveStatSagas } from './watchers';

const PATH = '/external-table/mma/stats';

let app: Awaited<ReturnType<typeof setupSignedInApp>>;
beforeEach(async () => {
  app = await setupSignedInApp();
  startWatchers(liveStatSagas);
});

/**
 * Waits until the requests are done, so tests that need a response to stay pending dispatch
 * directly instead.
 */
async function fetch(action: Parameters<typeof app.dispatch>[0]) {
  app.dispatch(action);
  await app.waitForRequests();
}

test('lists the next event, the live ones and the past ones, and keeps them when a refresh fails', async () => {
  // Event 9 is listed as the next one and 8 because it is live. Event 7 is neither and must be
  // missing, as must the past entry without an id.
  const upcomingEvents = [{ eventId: 9 }, { eventId: 8, live: true }, { eventId: 7 }];
  const body = { upcomingEvents, pastEvents: [{ eventId: 2 }, { title: 'No id' }, { eventId: 3 }] };
  // Answers once, so the second fetch meets the error set up below.
  await app.backend.override('GET', `${PATH}/events`, { body, times: 1 });
  await fetch(LiveStatActions.fetchEventsRequest());
  await app.backend.override('GET', `${PATH}/events`, { status: 500 });
  await fetch(LiveStatActions.fetchEventsRequest());

  const events = LiveStatSelectors.getAllEvents(app.state);
  expect(events.map(({ eventId, past }) => [eventId, past])).toEqual([
    [9, false],
    [8, false],
    [2, true],
    [3, true],
  ]);
  expect(app.state.liveStat).toMatchObject({ isFetching: false, error: true });
});

test('a late response for the fight opened before does not replace the current one', async () => {
  const respond = (eventId: number, delayMs: number) => {
    const fights = [{ fightId: 10 * eventId, red: {}, blue: {} }];
    return app.backend.override('GET', `${PATH}/${eventId}`, {
      body: { eventId, fights },
      delayMs,
    });
  };
  // Event 5 answers 100 ms late, after event 6 has been requested and answered.
  await respond(5, 100);
  await respond(6, 0);
  app.dispatch(LiveStatActions.fetchFightRequest({ eventId: 5, fightId: 50 }));
  await fetch(LiveStatActions.fetchFightRequest({ eventId: 6, fightId: 60 }));
  expect(app.state.liveStat).toMatchObject({
    currentEvent: { eventId: 6 },
    currentStat: { fightId: 60 },
  });
});

// The first live fight is featured, here 2. With none live, it is fight 4, the last in the list.
test.each([
  { liveIds: [2, 3], featured: 2 },
  { liveIds: [], featured: 4 },
])(
  'groups fights by card and features fight $featured when $liveIds are live',
  async ({ liveIds, featured }) => {
    // Fight ids follow the position: 1 is PRELIMS2, 2 and 3 are MAIN, and 4 is OTHER.
    const fights = ['PRELIMS2', 'MAIN', 'MAIN', 'OTHER'].map((card, index) => ({
      fightId: index + 1,
      card,
      live: liveIds.some(id => id === index + 1),
    }));
    await app.backend.override('GET', `${PATH}/5`, { body: { eventId: 5, fights } });
    await fetch(LiveStatActions.fetchEventRequest(5));

    const { getEventById, getEventFightTypes, getEventFightsByType } = LiveStatSelectors;
    expect(getEventById(app.state, 5).featuredFight?.fightId).toBe(featured);
    // The empty slot between the cards is kept as undefined, and the OTHER card gets no entry.
    expect(getEventFightTypes(app.state, 5)).toEqual([
      { card: 'MAIN', label: 'mainCard', isLive: liveIds.length > 0 },
      undefined,
      { card: 'PRELIMS2', label: 'earlyPrelim', isLive: false },
    ]);
    // Fights of a card come in reverse order of the response.
    expect(getEventFightsByType(app.state, 5, 'MAIN').map(({ fightId }) => fightId)).toEqual([
      3, 2,
    ]);
    // An event that is not loaded gives empty values instead of an error.
    expect([getEventById(app.state, 6), getEventFightTypes(app.state, 6)]).toEqual([{}, []]);
  },
);

test('an event and its fight are found by ids that come once as numbers and once as strings', async () => {
  const fights = [{ fightId: '50', title: 'Title bout', red: {} }];
  await app.backend.override('GET', `${PATH}/5`, { body: { eventId: '5', fights } });
  // Asks with numbers while the backend answers with strings, so a strict comparison of raw ids
  // would find nothing.
  await fetch(LiveStatActions.fetchFightRequest({ eventId: 5, fightId: 50 }));
  expect(LiveStatSelectors.getEventFights(app.state, 5)).toHaveLength(1);
  expect(LiveStatSelectors.getLiveStat(app.state, 5, 50)).toMatchObject({ title: 'Title bout' });
});

test('an update merges into the fight, clears with null and leaves the ids alone', async () => {
  await fetch(LiveStatActions.fetchFightRequest({ eventId: 62, fightId: 6202 }));
  const getFight = () => LiveStatSelectors.getLiveStat(app.state, 62, 6202);
  const before = getFight();
  // The ids belong to the feed and must not reach the stored fight. The null is a real value that
  // clears the round time, while the textual round is expected to leave the stored one as it was.
  const message = {
    eventId: 1,
    fightId: 'bout-6202',
    currentRoundTime: null,
    currentRound: 'third',
    red: { fighterId: 'other', stats: { totalStrikes: 999 } },
  };
  app.dispatch(
    LiveStatActions.updateLiveStat(s.parse(fightPublicationSchema, { message }, 'update')),
  );

  expect(getFight()).toEqual({
    ...before,
    currentRoundTime: null,
    red: { ...before.red, stats: { ...before.red?.stats, totalStrikes: 999 } },
  });
  // The message does not mention blue, so even the object identity must survive.
  expect(getFight().blue).toBe(before.blue);
});

test('a failed refresh keeps the fight, and a late one does not replace the next event', async () => {
  const ids = { eventId: 62, fightId: 6202 };
  await fetch(LiveStatActions.fetchFightRequest(ids));
  const before = LiveStatSelectors.getLiveStat(app.state, 62, 6202);
  await app.backend.override('GET', `${PATH}/62`, { status: 500, times: 1 });
  await fetch(LiveStatActions.refreshFightRequest(ids));
  // The error is reported beside the old data, which stays complete.
  expect(LiveStatSelectors.getLiveStat(app.state, 62, 6202)).toEqual({ ...before, error: true });

  await app.backend.override('GET', `${PATH}/62`, { delayMs: 200 });
  await app.backend.override('GET', `${PATH}/5`, { body: { eventId: 5, fights: [] } });
  app.dispatch(LiveStatActions.refreshEventRequest(62));
  // The third request for event 62, after the first load and the failed refresh. Waiting for it
  // ensures that the refresh is under way before event 5 is opened.
  await app.backend.waitForArrival(`${PATH}/62`, 3);
  await fetch(LiveStatActions.fetchEventRequest(5));
  expect(app.state.liveStat.currentEvent).toMatchObject({ eventId: 5 });
});

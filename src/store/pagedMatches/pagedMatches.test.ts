/*
 * Runs the football fixture and football result slices through the whole store: actions are
 * dispatched, the sagas query a scripted backend, and the resulting state is compared. The first
 * test holds both slices to the same paging rules. The other two cover the fixtures alone, with
 * repeated or malformed bodies and with a refresh that comes while a next page is still under way.
 */
import { startWatchers } from '@/store';
import { AuthenticationActionTypes } from '@/store/authentication/actions';
import { FootballFixtureActions, FootballFixtureSelectors } from '@/store/footballFixture/slice';
import { footballFixtureSagas } from '@/store/footballFixture/watchers';
import { FootballResultActions } from '@/store/footballResult/slice';
import { footballResultSagas } from '@/store/footballResult/watchers';
import { setupSignedInApp } from '@/testing/setupSignedInApp';

// Dispatching a request only changes the status flags; these sagas are what turn it into a backend
// call.
startWatchers(footballFixtureSagas, footballResultSagas);

const PATH = '/external-table/football/stats';
const match = (matchId: number, name = 'A') => ({
  matchId,
  homeTeam: { name },
  awayTeam: { name },
});

// The last column is the size of the first page for an rpp of 3. Fixtures come to 4 and results to
// 3, and a next page adds 3 to either.
test.each([
  ['footballFixture', 'events', FootballFixtureActions, 4],
  ['footballResult', 'results', FootballResultActions, 3],
] as const)(
  '%s is paged, and keeps its pages when one fails',
  async (slice, list, actions, length) => {
    const app = await setupSignedInApp();
    // Reads the cursor from the state at each call, so a second call asks for the page after the
    // one stored last.
    async function fetchNextPage() {
      app.dispatch(actions.fetchNextPageRequest({ rpp: 3, lastSeen: app.state[slice].lastSeen }));
      expect(app.state[slice].isFetchingNext).toBe(true);
      await app.waitForRequests();
    }
    app.dispatch(actions.fetchRequest({ rpp: 3 }));
    await app.waitForRequests();
    expect(app.state[slice].ids).toHaveLength(length);
    await fetchNextPage();
    const { ids } = app.state[slice];
    expect(ids).toHaveLength(length + 3);

    // Just one request fails. The ids captured above must survive it, and canFetchMore must stay
    // true so that the page can be asked for again.
    await app.backend.override('GET', `${PATH}/${list}`, { status: 500, times: 1 });
    await fetchNextPage();
    expect(app.state[slice]).toMatchObject({
      ids,
      error: true,
      isFetchingNext: false,
      canFetchMore: true,
    });

    app.dispatch(actions.fetchRequest());
    await app.waitForRequests();
    const queries = (await app.backend.requests()).map(({ query }) =>
      Object.entries(query).join(' '),
    );
    // Index 1 is the first next page, 2 the failed one and 3 the refresh without parameters, which
    // falls back to an rpp of 10. The cursor contains + and &, which have a meaning of their own
    // in a query string, so this also checks that it is encoded.
    expect([queries[1], queries[3]]).toEqual([
      'rpp,3 lastSeen,at+3& externalProvider,OPTA',
      'rpp,10 externalProvider,OPTA',
    ]);

    // Logging out while the page is pending must leave the list empty, with neither a late page
    // nor an error written to it.
    app.dispatch(actions.fetchNextPageRequest({ rpp: 3 }));
    app.dispatch({ type: AuthenticationActionTypes.LOGOUT_STARTED });
    await app.backend.requests();
    await app.waitForRequests();
    expect(app.state[slice]).toMatchObject({ ids: [], error: false });
  },
);

test('a repeated fixture is listed once, and a body without upcoming matches is a failure', async () => {
  const app = await setupSignedInApp();
  const bodies = [
    {
      upNextMatches: [match(1)],
      upcomingMatches: { matches: [match(1), match(2), { homeTeam: {} }] },
    },
    { upcomingMatches: { matches: [match(4), match(2, 'B')] } },
    { upNextMatches: [match(5)] },
  ];
  // The first body gives 1 and 2, as the entry without a matchId is left out. The second adds 4
  // and renames 2 to B without moving it. The third has no upcomingMatches, so it sets the error
  // and match 5 is not listed.
  for (const body of bodies) {
    await app.backend.override('GET', `${PATH}/events`, { body, times: 1 });
    app.dispatch(FootballFixtureActions.fetchNextPageRequest({ rpp: 20 }));
    await app.waitForRequests();
  }

  expect(FootballFixtureSelectors.getData(app.state)).toMatchObject([
    { matchId: '1', upNext: true },
    { matchId: '2', upNext: false, homeTeam: { name: 'B' } },
    { matchId: '4' },
  ]);
  expect(app.state.footballFixture).toMatchObject({ error: true, canFetchMore: false });
});

test('a next page that a refresh has overtaken is dropped', async () => {
  const app = await setupSignedInApp();
  app.dispatch(FootballFixtureActions.fetchRequest({ rpp: 3 }));
  await app.waitForRequests();
  const { ids, lastSeen } = app.state.footballFixture;

  await app.backend.override('GET', `${PATH}/events`, { delayMs: 200, times: 1 });
  app.dispatch(FootballFixtureActions.fetchNextPageRequest({ rpp: 3, lastSeen }));
  // The refresh must start after the delayed request has reached the backend; sent earlier, it
  // could use up the override meant for the next page.
  await app.backend.waitForArrival('/events', 2);
  app.dispatch(FootballFixtureActions.fetchRequest({ rpp: 3 }));
  await app.waitForRequests();
  // Had the late page been appended, ids would be longer than after the first load.
  expect(app.state.footballFixture).toMatchObject({ ids, lastSeen, isFetchingNext: false });
});
